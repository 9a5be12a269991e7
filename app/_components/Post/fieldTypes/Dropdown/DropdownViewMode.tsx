/*
 * Shows the chosen option of a field as text or, if the form allows inline editing, as radio
 * buttons that publish a new choice at once. Both variants display the saved value, or the form's
 * default if nothing is saved.
 */
import { type PostFieldProps, readOptions } from 'app/_components/Post/fieldTypes/PostFieldProps';
import { RadioInput } from 'app/_components/Post/fieldTypes/ViewerInput/RadioInput';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { ViewLabel } from 'app/_components/Post/ViewLabel';
import { decodeString } from 'app/_helpers/decodeString';
import { usePublishPostFormField } from 'app/graphql/hooks/posts/mutations/usePublishPostFormField';
import styled from 'app/theme/styled';
import { TContent } from 'app/theme/typography';
import { findChoice, readChoices, readDefault } from './choices';

/** The selected option. In some forms, such as tickets with a status, readers can change it in place. */
export function DropdownViewMode({ name, label, values, options, savedValue }: PostFieldProps) {
  // Hooks can't be called conditionally, so the mutation is prepared even if the field is only
  // read. The id is 0 while the context has no saved post.
  const postId = usePostContextState().saved?.id ?? 0;
  const { publishPostFormField } = usePublishPostFormField({ postId });
  // A saved empty string is kept, so a blank choice isn't shown as the default.
  const value = String(savedValue ?? readDefault({ values, options }) ?? '');
  // Gets the saved value rather than `value`, since only a saved value can be absent from the
  // form's options; `readDefault` returns nothing but existing ones.
  const choices = readChoices({ values, options }, savedValue);
  return (
    <>
      <ViewLabel>{label.post}</ViewLabel>
      <StyledText as="div">
        {readOptions(options).allowInlineEditingBlocks ? (
          <RadioInput
            options={choices}
            selectedValue={findChoice(choices, value)?.value}
            onClick={(choice) => publishPostFormField({ formFieldName: name, formFieldValue: choice })}
          />
        ) : (
          decodeString(value)
        )}
      </StyledText>
    </>
  );
}

const StyledText = styled(TContent)`
  margin: 0.5rem 0;
  color: ${({ theme }) => theme.color.neutral[600]};
`;
