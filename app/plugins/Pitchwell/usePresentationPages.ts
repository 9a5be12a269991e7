import { getSharedKey } from 'app/_helpers/auth';
import { getPreferredPluginServer } from 'app/_helpers/auth/utils';
import { downloadFile } from 'app/_helpers/downloadFile';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';

/** Opens the plug-in server's pages about presentations, which need the member's shared key. */
export function usePresentationPages() {
  const appSettings = useAppSettings();
  return (page: string, query: string) => {
    const server = getPreferredPluginServer({ appSettings });
    downloadFile(
      `${server}/plugincore/index.php/plugins/zel_drive/${page}?shared_key=${getSharedKey()}&${query}`,
    );
  };
}
