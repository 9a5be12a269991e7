/*
 * Hands out a copy callback that keeps its identity until the string changes.
 */
import { copyToClipboard } from 'app/_helpers/copyToClipboard';
import { useCallback } from 'react';

export function useCopyToClipboard({ string }: { string: string }) {
  const copy = useCallback(() => copyToClipboard(string), [string]);
  return { copy };
}
