import { hideModal } from 'app/_actions/modalActions';
import { errorMsg } from 'app/_helpers/errorMsg';
import type { LegacyDispatch } from 'app/_reducers/reducers';
import { type SubmitEvent, useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';

/** Sends a dialog's form, once at a time. What keeps it from being sent, or is refused, is said in the banner. */
export function useSubmission(send: () => Promise<unknown>) {
  const [isSending, setSending] = useState(false);
  const submit = async (event: SubmitEvent) => {
    // The browser would put what was typed into the address.
    event.preventDefault();
    if (isSending) return;
    errorMsg();
    setSending(true);
    await send().catch(errorMsg);
    setSending(false);
  };
  return { isSending, onSubmit: (event: SubmitEvent) => void submit(event) };
}

/** Closes the dialog around the caller, but never one that was opened in its place meanwhile. */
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
