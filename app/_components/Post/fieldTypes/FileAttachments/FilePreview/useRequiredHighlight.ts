import { useRequiredFieldsContext } from 'app/_components/Post/RequiredFieldsContext';
import { useEffect, useRef } from 'react';

/** Scrolls to a required file and highlights it when the member tries to respond without having viewed it. */
export function useRequiredHighlight(isRequired: boolean) {
  const card = useRef<HTMLDivElement>(null);
  const requiredFields = useRequiredFieldsContext();
  const isHighlighted = isRequired && Boolean(requiredFields?.shouldBeNotified);
  useEffect(() => {
    if (isHighlighted) card.current?.scrollIntoView({ behavior: 'smooth', block: 'center' });
  }, [isHighlighted]);
  return { card, isHighlighted };
}
