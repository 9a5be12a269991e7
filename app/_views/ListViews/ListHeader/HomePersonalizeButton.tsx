/*
 * Navigates to the current user's profile page, with a hash that selects the settings for the page
 * the member is on. With `noText`, only the icon is shown, and the label becomes the tooltip.
 */
import { faWandMagicSparkles } from '@fortawesome/free-solid-svg-icons/faWandMagicSparkles';
import { Button } from 'app/_components/FormElements/NewButton';
import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { useLocation, useNavigate } from 'react-router';

/** Opens the settings of the home feed or, on their page, of the notifications. */
export function HomePersonalizeButton({ noText = false }: { noText?: boolean }) {
  const { data: user } = useUser();
  const navigate = useNavigate();
  const { pathname } = useLocation();
  // Called even when the text is visible, because hooks must run in the same order on each render.
  const label = useTranslate({ id: 'personalize' });
  const openSettings = () => {
    // Matches any path that contains the word, so "/notifications" leads to "#notifications" and
    // other paths to "#homefeed".
    const hash = pathname.includes('notifications') ? 'notifications' : 'homefeed';
    void navigate({ pathname: pathTo(routes.profile, { userId: user?.id ?? '' }), hash });
  };
  return (
    <Button
      quaternary
      text={noText ? undefined : <Translate id="personalize" />}
      title={noText ? label : undefined}
      width={noText ? 'inherit' : '100%'}
      rightIcon={faWandMagicSparkles}
      onClick={openSettings}
    />
  );
}
