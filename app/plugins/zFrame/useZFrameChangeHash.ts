import { useLocation, useNavigate } from 'react-router';
import { useZFrame } from './useZFrame';
import { ZFrameAction } from './ZFrameAction';

/** Navigation state for a URL whose page is open already and must not reload. */
export const IN_PLACE = 'inPlace';

/** Lets an embedded page store its own location in the app's URL. */
export function useZFrameChangeHash() {
  const navigate = useNavigate();
  const { pathname } = useLocation();
  useZFrame<{ value?: unknown }>(ZFrameAction.changeHash, ({ e }) => {
    const { value } = e.data;
    if (value !== undefined) void navigate(`${pathname}#${value}`, { replace: true, state: IN_PLACE });
  });
}
