/*
 * Lets the author limit the number of responses and require approval. Each setting appears only if
 * the options ask for it, and both are kept in one value object.
 */
import { Checkbox, Input } from 'app/_components/FormElements';
import type { PostFieldProps } from 'app/_components/Post/fieldTypes/PostFieldProps';
import type { ViewerInputOptions, ViewerInputValue } from './viewerInputTypes';

type Props = Pick<PostFieldProps, 'onChange' | 'options' | 'padded' | 'savedValue'> &
  Partial<Pick<PostFieldProps, 'editedValue'>>;

/** The author's settings for the responses, if the form allows any. */
export function ViewerInputAddEditMode({ options, savedValue, editedValue, onChange, padded }: Props) {
  const { max_response_label, require_approval, require_approval_label } = (options ??
    {}) as ViewerInputOptions;
  // Edits replace the whole object, so the handlers copy the current one first. If '5' is the
  // saved limit, ticking the checkbox reports the limit '5' together with the approval. The limit
  // stays text, and is an empty string once the input is cleared.
  const value = (editedValue ?? savedValue ?? {}) as ViewerInputValue;
  return (
    <>
      {max_response_label && (
        <Input
          type="number"
          min={1}
          padded={padded}
          label={max_response_label}
          value={value.max_responses ?? ''}
          onChange={({ target }) => onChange({ ...value, max_responses: target.value })}
        />
      )}
      {require_approval && (
        <Checkbox
          inlineLabel
          padded={padded}
          label={require_approval_label}
          checked={value.require_approval ?? false}
          onChange={(_event, checked) => onChange({ ...value, require_approval: checked })}
        />
      )}
    </>
  );
}
