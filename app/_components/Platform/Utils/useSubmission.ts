import { hideModal } from 'app/_actions/modalActions';
import { errorMsg } from 'app/_helpers/errorMsg';
import type { LegacyDispatch } from 'app/_reducers/reducers';
import { type SubmitEvent, useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';

/**
 * Submits a dialog's form, and ignores further clicks until the response arrives. Shows errors in the toast of the
 * legacy screens.
 */
export function useSubmission(send: () => Promise<unknown>) {
  const [isSending, setSending] = useState(false);
  const submit = async (event: SubmitEvent) => {
    // The browser would put the form's values into the URL.
    event.preventDefault();
    if (isSending) return;
    errorMsg();
    setSending(true);
    await send().catch(errorMsg);
    setSending(false);
  };
  return { isSending, onSubmit: (event: SubmitEvent) => void submit(event) };
}

/** Closes the caller's dialog, but not another one that has replaced it. */
export function useCloseDialog() {
  const dispatch = useDispatch<LegacyDispatch>();
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);
  return () => {
    if (isShown.current) dispatch(hideModal());
  };
}
