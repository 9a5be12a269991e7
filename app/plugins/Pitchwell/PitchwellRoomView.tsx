import { faChartSimple } from '@fortawesome/free-solid-svg-icons/faChartSimple';
import { Button } from 'app/_components/FormElements';
import { getSharedKey } from 'app/_helpers/auth';
import { getPreferredPluginServer } from 'app/_helpers/auth/utils';
import { downloadFile } from 'app/_helpers/downloadFile';
import { toInteger } from 'app/_helpers/toInteger';
import { usePlugins } from 'app/graphql/hooks/plugins';
import { PluginType } from 'app/graphql/hooks/plugins/pluginType';
import { useRoom } from 'app/graphql/hooks/rooms';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';

const PAGE = '/plugincore/index.php/plugins/zel_drive/metrics_presentations';

/** Leads to the figures about a room's sales presentations, which the plug-in server keeps. */
export function PitchwellRoomView({ roomId }: { roomId: string }) {
  const { isPluginActive } = usePlugins({ type: PluginType.Pitchwell });
  const { data: room } = useRoom({ roomId: toInteger(roomId) });
  const appSettings = useAppSettings();
  const hasPresentations = room.folders?.some(({ form }) => form?.type === 'property_sales');
  if (!isPluginActive || !hasPresentations) return null;
  const open = () => {
    const server = getPreferredPluginServer({ appSettings });
    downloadFile(`${server}${PAGE}?shared_key=${getSharedKey()}&loop_id=${roomId}`);
  };
  return (
    <Button padded text={<Translate id="pitchwell_analytics" />} rightIcon={faChartSimple} onClick={open} />
  );
}
