import { useEffect, useId } from 'react';

/** What the screens want to ask before they are left; the latest one speaks. */
export const prompts = new Map<string, string>();

/** Holds every way out of the page until the message is answered. */
export function usePrompt(message: string, isActive = true) {
  const id = useId();
  useEffect(() => {
    if (!isActive) return;
    prompts.set(id, message);
    return () => {
      prompts.delete(id);
    };
  }, [id, message, isActive]);
}
