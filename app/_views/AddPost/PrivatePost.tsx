import { SearchType } from '__generated__/globalTypes';
import { AsyncSearchAutoComplete } from 'app/_components/AutoComplete';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useComposerContext } from './ComposerContext';
import { PostForm } from './PostForm';
import { PublishPrivatePost } from './PublishPrivatePost';
import { StyledTabBody } from './StyledTabBody';

/** A post to chosen members and to people outside, by their address. */
export function PrivatePost() {
  const { recipients, setRecipients } = useComposerContext();
  const { private_message_form_id: formId } = useAppSettings();
  return (
    <StyledTabBody>
      <AsyncSearchAutoComplete
        type={SearchType.user}
        label={<Translate id="pm_head" />}
        placeholder={useTranslate({ id: 'email_address_or_names' })}
        multiple
        allowCreateOption
        allowPaste
        value={recipients}
        onStateChange={setRecipients}
        padded
      />
      {formId && (
        <PostForm formId={formId}>
          <PublishPrivatePost />
        </PostForm>
      )}
    </StyledTabBody>
  );
}
