import { isSafeUrl } from 'app/_helpers/isSafeUrl';
import { onServer } from 'app/_helpers/onServer';
import { PageFrame } from 'app/plugins/PageFrame';
import { useMainPanePlugin } from './useMainPanePlugin';

export function MainPane() {
  const { data } = useMainPanePlugin();
  const { url } = (data[0]?.typeSpecificProps ?? {}) as { url?: string };
  if (!url || !isSafeUrl(url)) return 'Invalid MainPane URL';
  return <PageFrame title="HomeScreen" src={onServer(url)} />;
}
