import { createContext, useContext, useEffect, useId } from 'react';

/** The ids of the components on the post page in which something is being written. */
export const TextInProgressContext = createContext(new Set<string>());

/** Keeps the post page open while something is being written, even if the post is deleted. */
export function useTextInProgress(isWriting: boolean) {
  const places = useContext(TextInProgressContext);
  const id = useId();
  useEffect(() => {
    if (!isWriting) return;
    places.add(id);
    return () => void places.delete(id);
  }, [isWriting, places, id]);
}
