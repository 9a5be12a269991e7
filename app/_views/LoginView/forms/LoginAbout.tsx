/*
 * Shows the about text from the app settings as HTML content in the sign-in card, with a link back
 * to the previous form.
 */
import { MessageHTMLContent } from 'app/_components/HTMLContent';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { FormContainer } from './FormContainer';
import { Link } from './Link';

/** The organization's description of itself. */
export default function LoginAbout() {
  // An undefined text becomes empty content.
  const { about_us = '' } = useAppSettings();
  return (
    <FormContainer>
      <MessageHTMLContent textContent={about_us} />
      <Link goBack>
        <Translate id="back_arrows" />
      </Link>
    </FormContainer>
  );
}
