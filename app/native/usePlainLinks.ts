import { toAppPath } from 'app/_helpers/toAppPath';
import { useNavigate } from 'react-router';
import { useShellEvent } from './useShellEvent';

/**
 * Handles clicks on links that no component renders, such as those in a code block. In the phone app, the web view
 * would follow them to a file that doesn't exist.
 */
export function usePlainLinks() {
  const navigate = useNavigate();
  useShellEvent('click', (event) => {
    const link = event.target instanceof Element && event.target.closest('a');
    if (!link || event.defaultPrevented || link.pathname === window.location.pathname) return;
    const path = toAppPath(link.href);
    if (!path) return;
    event.preventDefault();
    void navigate(path);
  });
}
