import { useEffect, useRef } from 'react';
import { useRequiredFieldsContext } from '../../../RequiredFieldsContext';

/** Brings a required file before the reader who wants to answer without having gone through it. */
export function useRequiredHighlight(isRequired: boolean) {
  const card = useRef<HTMLDivElement>(null);
  const requiredFields = useRequiredFieldsContext();
  const isHighlighted = isRequired && Boolean(requiredFields?.shouldBeNotified);
  useEffect(() => {
    if (isHighlighted) card.current?.scrollIntoView({ behavior: 'smooth', block: 'center' });
  }, [isHighlighted]);
  return { card, isHighlighted };
}
