/*
 * Embeds the plug-in server's group mapping page in an iframe, passing the session key in the URL.
 */
import { appendParamToUrl, getPreferredPluginServer, getSharedKey } from 'app/_helpers/auth';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useMemo } from 'react';
import { StyledIframe } from './StyledIframe';

const PAGE = '/plugincore/index.php/plugins/zelto_group_mgmt/groups_to_loops.html';

export function GroupMapping() {
  // The identity of this object decides when the URL is rebuilt. The session key is read at that
  // moment, so a later change of the key alone leaves the iframe as it is.
  const appSettings = useAppSettings();
  const title = useTranslate({ id: 'group_mapping' });
  // Memoized, since a new URL would reload the iframe and lose unsaved work in it.
  const src = useMemo(
    () =>
      appendParamToUrl(`${getPreferredPluginServer({ appSettings })}${PAGE}`, {
        shared_key: getSharedKey() || '',
        include_member_mapping: '1',
        hide_header: '1',
      }),
    [appSettings],
  );
  return <StyledIframe title={title} src={src} />;
}
