/*
 * Renders the button that opens the metrics_presentations page with the room's id as loop_id. The
 * address is put together on click, so the shared key is read at that moment.
 */
import { faChartSimple } from '@fortawesome/free-solid-svg-icons/faChartSimple';
import { Button } from 'app/_components/FormElements';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { usePresentationPages } from './usePresentationPages';

export default function PitchwellRoomViewContent({ roomId }: { roomId: string }) {
  const open = usePresentationPages();
  return (
    <Button
      padded
      text={<Translate id="pitchwell_analytics" />}
      rightIcon={faChartSimple}
      onClick={() => open('metrics_presentations', `loop_id=${roomId}`)}
    />
  );
}
