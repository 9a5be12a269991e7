/*
 * Lets a member select several users, and also groups if the field's `groupMention` option is set.
 * The selection makes a round trip: `writeMentions` turns it into a string for `onChange`, and
 * `readSelection` turns the string back into entities when it returns as `editedValue`.
 */
import { SearchType } from '__generated__/globalTypes';
import { AsyncSearchAutoComplete } from 'app/_components/AutoComplete';
import { type PostFieldProps, readOptions } from 'app/_components/Post/fieldTypes/PostFieldProps';
import { useMemo } from 'react';
import { readSelection, writeMentions } from './writtenMentions';

const MAX_PASTED = 1000;

type Props = Pick<PostFieldProps, 'label' | 'onChange' | 'savedValue' | 'options'> &
  Partial<Pick<PostFieldProps, 'editedValue'>>;

/**
 * Clearing the list gives an empty string, which still counts as an edit, so the saved entries
 * don't come back.
 */
export function MentionAddEditMode({ label, onChange, savedValue, editedValue, options }: Props) {
  // Somebody else may have changed the list meanwhile.
  const selection = useMemo(() => readSelection(editedValue, savedValue), [editedValue, savedValue]);
  return (
    <AsyncSearchAutoComplete
      label={label.input}
      type={readOptions(options).groupMention ? SearchType.userAndGroup : SearchType.user}
      multiple
      padded
      allowPaste
      maxPasteItemsAllowed={MAX_PASTED}
      value={selection}
      onStateChange={(entities) => onChange(writeMentions(entities))}
    />
  );
}
