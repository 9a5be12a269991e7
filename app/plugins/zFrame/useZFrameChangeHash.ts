import { useLocation, useNavigate } from 'react-router';
import { useZFrame } from './useZFrame';
import { ZFrameAction } from './ZFrameAction';

/** As the state of the address: the page that it names is open already, and stays as it is. */
export const IN_PLACE = 'inPlace';

/** Lets an embedded page keep its own place in the app's address. */
export function useZFrameChangeHash() {
  const navigate = useNavigate();
  const { pathname } = useLocation();
  useZFrame<{ value?: unknown }>(ZFrameAction.changeHash, ({ e }) => {
    const { value } = e.data;
    if (value !== undefined) void navigate(`${pathname}#${value}`, { replace: true, state: IN_PLACE });
  });
}
