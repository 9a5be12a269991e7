import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { useLocation } from 'react-router';

/** Called when the member clicks a link to the page that is already open, for example in the menu. */
export function useSameLink(onFollow: () => void) {
  const { key } = useLocation();
  const [previous, setPrevious] = useState(key);
  const follow = useEffectEvent(onFollow);
  useLayoutEffect(() => {
    if (key === previous) return;
    setPrevious(key);
    follow();
  }, [key, previous]);
}
