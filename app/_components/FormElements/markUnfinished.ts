/**
 * For the `ref` of an input whose text can't be stored as it stands: the browser holds back the form around it, and
 * `ValidationWrapper` the post. Without a message nothing is wrong.
 */
export const markUnfinished = (message?: string) => (input: HTMLInputElement | null) =>
  input?.setCustomValidity(message ?? '');
