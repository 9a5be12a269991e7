/*
 * Lets the member pick recipients and fill in the form of a private message. The recipients live
 * in the composer context, so they outlast this tab's own state. An address can be added from the
 * picker or by leaving the field with a complete address in it.
 */
import { SearchType } from '__generated__/globalTypes';
import { AsyncSearchAutoComplete } from 'app/_components/AutoComplete';
import { generateUnknownOption } from 'app/_components/AutoComplete/autoCompleteCallbacks';
import { ValidationWrapper } from 'app/_components/Post/ValidationWrapper';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { uniqBy } from 'es-toolkit';
import { type FocusEvent, useState } from 'react';
import { useComposerContext } from './ComposerContext';
import { PostForm } from './PostForm';
import { PublishPrivatePost } from './PublishPrivatePost';
import { looksLikeEmail } from './recipients';
import { StyledTabBody } from './StyledTabBody';

/** A private post to members and, by email address, to people outside. */
export function PrivatePost() {
  const { recipients, setRecipients } = useComposerContext();
  const [pickerKey, setPickerKey] = useState(0);
  // Adds a complete email address as a recipient on blur, and remounts the picker to clear its input.
  const takeTyped = ({ target }: FocusEvent<HTMLElement>) => {
    // Blur events bubble in React, so the target can be an element other than the text input; that
    // counts as no text.
    const text = target instanceof HTMLInputElement ? target.value.trim() : '';
    if (!looksLikeEmail(text)) return;
    // uniqBy keeps the first entry for an id, so typing an address that is already listed leaves
    // the existing recipient in place.
    setRecipients(uniqBy([...recipients, generateUnknownOption(text)], ({ id }) => id));
    setPickerKey((key) => key + 1);
  };
  // The form's id comes from the app settings. Until there is one, neither the fields nor the
  // publish button is shown.
  const { private_message_form_id: formId } = useAppSettings();
  return (
    <StyledTabBody>
      <ValidationWrapper inputName="recipients">
        <AsyncSearchAutoComplete
          key={pickerKey}
          onBlur={takeTyped}
          type={SearchType.user}
          label={<Translate id="pm_head" />}
          placeholder={useTranslate({ id: 'email_address_or_names' })}
          multiple
          allowCreateOption={looksLikeEmail}
          allowPaste
          value={recipients}
          onStateChange={setRecipients}
          padded
        />
      </ValidationWrapper>
      {formId && (
        <PostForm formId={formId}>
          <PublishPrivatePost />
        </PostForm>
      )}
    </StyledTabBody>
  );
}
