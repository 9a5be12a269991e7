import { toAppPath } from 'app/_helpers/toAppPath';
import { useNavigate } from 'react-router';
import { isFromModalFrame } from './modalFrame';
import { useZFrame } from './useZFrame';
import { ZFrameAction } from './ZFrameAction';

/** Lets an embedded page open another page of the app. */
export function useZFrameChangeUrl() {
  const navigate = useNavigate();
  useZFrame<{ url?: unknown }>(ZFrameAction.changeUrl, ({ e }) => {
    const path = isFromModalFrame(e) ? undefined : toAppPath(e.data.url);
    if (path) void navigate(path);
  });
}
