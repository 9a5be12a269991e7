import { findBlocker } from 'app/_helpers/router/leaveBlockers';
import { useNavigate } from 'react-router';
import { useShellEvent } from './useShellEvent';

/** The phone's back button closes an open dialog or menu first, and then navigates back. */
export function useHandleBackButton() {
  const navigate = useNavigate();
  useShellEvent('backbutton', () => {
    const open = findBlocker(true);
    if (open?.close) open.close();
    else void navigate(-1);
  });
}
