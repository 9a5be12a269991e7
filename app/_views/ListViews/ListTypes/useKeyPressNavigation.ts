import { useLatest } from 'app/_helpers/hooks/useLatest';
import { replacePost } from 'app/navigation/postPath';
import { useRouteParams } from 'app/navigation/routeParams';
import { useEffect, useRef } from 'react';
import { useLocation, useNavigate } from 'react-router';

/** Elements in which the arrow keys have a meaning of their own. */
const inputs =
  'input, select, button, textarea, [contenteditable=true], [role=menu], [role=listbox], [role=dialog]';

const STEPS: Record<string, number> = { ArrowUp: -1, ArrowDown: 1 };

/** While a post of the list is open, the up and down keys open the previous and next one. */
export function useKeyPressNavigation({ postList: posts }: { postList: readonly { id: number }[] }) {
  const { postId } = useRouteParams();
  const { pathname, search } = useLocation();
  const navigate = useNavigate();

  // Remembers the position of the open post, since a post disappears from a list of unread ones once it is read.
  const position = useRef({ postId, index: -1 });
  useEffect(() => {
    const index = posts.findIndex(({ id }) => String(id) === postId);
    if (index >= 0 || position.current.postId !== postId) position.current = { postId, index };
  });

  const openNeighbour = useLatest(({ key }: KeyboardEvent) => {
    const step = STEPS[key];
    const { index } = position.current;
    if (!postId || !step || index < 0 || document.activeElement?.closest(inputs)) return;
    const isListed = String(posts[index]?.id) === postId;
    const neighbour = posts[!isListed && step > 0 ? index : index + step];
    if (!neighbour) return;
    void navigate(replacePost({ pathname, search }, postId, neighbour.id));
  });
  useEffect(() => {
    const listener = (event: KeyboardEvent) => openNeighbour.current(event);
    window.addEventListener('keydown', listener, { capture: true });
    return () => window.removeEventListener('keydown', listener, { capture: true });
  }, [openNeighbour]);
}
