/*
 * Embeds the plug-in server's page for members' notification settings in an iframe.
 */
import { appendParamToUrl, getPreferredPluginServer, getSharedKey } from 'app/_helpers/auth';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { StyledIframe } from './StyledIframe';

const PAGE = '/plugincore/index.php/plugins/user_management/query_users_notification_settings.php';

export function MemberDetails() {
  const appSettings = useAppSettings();
  const title = useTranslate({ id: 'member_details' });
  // Rebuilt on each render, but an unchanged string does not reload the iframe. A missing app ID
  // becomes empty text rather than "undefined".
  const src = appendParamToUrl(`${getPreferredPluginServer({ appSettings })}${PAGE}`, {
    shared_key: getSharedKey() || '',
    app_id: String(appSettings.zelapp_id ?? ''),
  });
  return <StyledIframe title={title} src={src} />;
}
