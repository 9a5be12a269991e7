/*
 * Edits the title of a post and writes it to the post's state with a delay. Typing goes through a
 * debounced setter, which is flushed on blur, on unmount and whenever the context runs its
 * flushes, so the state is up to date before it is used. The input is uncontrolled and starts with
 * the edited, saved or prefilled title, in that order.
 */
import { Input } from 'app/_components/FormElements';
import { decodeEntities } from 'app/_helpers/decodeEntities';
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { useForm } from 'app/graphql/hooks/forms';
import { T5 } from 'app/theme/typography';
import { useEffect } from 'react';
import { TITLE } from './PostContext/editableValues';
import { PostContextActionType } from './PostContext/types';
import { usePostContextState } from './PostContext/usePostContextState';
import { TextConflict } from './TextConflict';
import { usePreFill } from './usePreFill';
import { useSavedTextKey } from './useSavedTextKey';
import { ValidationWrapper } from './ValidationWrapper';

const DEBOUNCE_TIMEOUT = 300;

export function TitleInput({ formId }: { formId: number }) {
  const { dispatch, state, saved, preFilledPost, addFlush } = usePostContextState();
  const { loading, error, data: form } = useForm({ formId });

  const setTitle = (title: string) =>
    dispatch({ type: PostContextActionType.updateContent, contentUpdates: { title } });
  const setTitleSoon = useDebounce(setTitle, DEBOUNCE_TIMEOUT);
  // The void matters: a flush that returns an object reports a validation error, and this one has
  // none to report. On cleanup the pending title is written at once, or the last keystrokes before
  // unmounting would be lost.
  useEffect(() => {
    const removeFlush = addFlush(() => void setTitleSoon.flush());
    return () => {
      removeFlush();
      setTitleSoon.flush();
    };
  }, [addFlush, setTitleSoon]);

  const editedTitle = state.content.title;
  const savedTitle = decodeEntities(saved?.content?.title);
  const preFilledTitle = decodeEntities(preFilledPost?.content?.title);
  usePreFill({
    savedValue: savedTitle,
    editedValue: editedTitle,
    preFilledValue: preFilledTitle,
    apply: setTitle,
  });
  // An uncontrolled input ignores a changed default value, so it takes a new key to remount it
  // with another text.
  const key = useSavedTextKey(savedTitle, ({ content }) => content.title ?? undefined);

  // Has to stay below the hooks, which must run in the same order on each render.
  if (loading || error) return null;
  // Only a missing label becomes "Title" here. An empty one stays empty on screen, and the
  // aria-label below falls back to "Title" for screen readers.
  const label = form?.options?.titleLabel ?? 'Title';
  return (
    <ValidationWrapper inputName={TITLE}>
      <Input
        key={key}
        label={label}
        required
        padded
        aria-label={label || 'Title'}
        defaultValue={editedTitle ?? (savedTitle || preFilledTitle)}
        onChange={(event) => setTitleSoon(event.target.value)}
        onBlur={() => setTitleSoon.flush()}
      />
      <TextConflict name={TITLE}>
        <T5 as="p">{savedTitle}</T5>
      </TextConflict>
    </ValidationWrapper>
  );
}
