import { SearchType } from '__generated__/globalTypes';
import { AsyncSearchAutoComplete } from 'app/_components/AutoComplete';
import { useState } from 'react';
import { type PostFieldProps, readOptions } from '../PostFieldProps';
import { startingMentions, writeMentions } from './writtenMentions';

const MAX_PASTED = 1000;

type Props = Pick<PostFieldProps, 'label' | 'onChange' | 'savedValue' | 'options'> &
  Partial<Pick<PostFieldProps, 'editedValue'>>;

export function MentionAddEditMode({ label, onChange, savedValue, editedValue, options }: Props) {
  const [startingSelection] = useState(() => startingMentions(editedValue, savedValue));
  return (
    <AsyncSearchAutoComplete
      label={label.input}
      type={readOptions(options).groupMention ? SearchType.userAndGroup : SearchType.user}
      multiple
      padded
      allowPaste
      maxPasteItemsAllowed={MAX_PASTED}
      defaultValue={startingSelection}
      onStateChange={(entities) => onChange(writeMentions(entities))}
    />
  );
}
