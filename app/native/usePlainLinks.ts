import { toAppPath } from 'app/_helpers/toAppPath';
import { useNavigate } from 'react-router';
import { useShellEvent } from './useShellEvent';

/**
 * Follows the links that no component does, as those in a code block. The phone's web content has no addresses of its
 * own, so the web view would leave the app for a page that isn't there.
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
