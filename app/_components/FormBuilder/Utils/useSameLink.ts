import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { useLocation } from 'react-router';

/** Hears when the member follows a link to the page that is open already, such as the menu's. */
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
