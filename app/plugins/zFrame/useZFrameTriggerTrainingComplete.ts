import { useState } from 'react';
import { useZFrame } from './useZFrame';
import { ZFrameAction } from './ZFrameAction';

/** Lets an embedded page report that the member has finished the post's material, so that they can respond. */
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
