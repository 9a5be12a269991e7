import { type UIEvent, useState } from 'react';

const STEP = 20;

/** Renders the first rows of a long list, and more when the member has scrolled close to the end. */
export function useGrowingList() {
  const [limit, setLimit] = useState(STEP);
  const grow = ({ currentTarget: list }: UIEvent<HTMLElement>) => {
    const isNearEnd = list.scrollTop + 2 * list.clientHeight >= list.scrollHeight;
    if (isNearEnd && list.childElementCount >= limit) setLimit(limit + STEP);
  };
  return { limit, grow, startAnew: () => setLimit(STEP) };
}
