import { useState } from 'react';
import { useZFrame } from './useZFrame';
import { ZFrameAction } from './ZFrameAction';

/** Lets a reader answer once they are through with the post's material, of which an embedded page tells by itself. */
export function useZFrameTriggerTrainingComplete({ requirementsMet }: { requirementsMet: boolean }) {
  const [isTriggered, setTriggered] = useState(false);
  const [before, setBefore] = useState(requirementsMet);
  if (requirementsMet !== before) {
    setBefore(requirementsMet);
    setTriggered(false);
  }
  useZFrame(ZFrameAction.triggerTrainingComplete, () => setTriggered(true));
  return { enableInput: requirementsMet || isTriggered };
}
