import { useNavigate } from 'react-router';
import { useShellEvent } from './useShellEvent';

export function useHandleBackButton() {
  const navigate = useNavigate();
  useShellEvent('backbutton', () => void navigate(-1));
}
