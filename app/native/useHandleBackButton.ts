import { findHold } from 'app/_helpers/router/leavingPrompts';
import { useNavigate } from 'react-router';
import { useShellEvent } from './useShellEvent';

/** The phone's back button closes what lies over the page, or else leaves the page. */
export function useHandleBackButton() {
  const navigate = useNavigate();
  useShellEvent('backbutton', () => {
    const open = findHold(true);
    if (open?.close) open.close();
    else void navigate(-1);
  });
}
