import { createContext, useContext, useEffect, useId } from 'react';

/** Names the places of the post page where something is being written. */
export const TextInProgressContext = createContext(new Set<string>());

/** While something is being written here, the page isn't left by itself, not even when its post is gone. */
export function useTextInProgress(isWriting: boolean) {
  const places = useContext(TextInProgressContext);
  const place = useId();
  useEffect(() => {
    if (!isWriting) return;
    places.add(place);
    return () => void places.delete(place);
  }, [isWriting, places, place]);
}
