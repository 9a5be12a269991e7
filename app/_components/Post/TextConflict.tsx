/*
 * Compares the member's text with the saved one and, on a conflict, offers both versions and holds
 * an error against the post. The outer component only detects the conflict; the inner one exists
 * just as long as it lasts. Mounting registers the error with the context and unmounting withdraws
 * it, so resolving the conflict is enough to clear the way.
 */
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { T6 } from 'app/theme/typography';
import { type ReactNode, useEffect } from 'react';
import { isBlank } from './PostContext/isBlank';
import { conflictInputName, findConflicts, savedTextOf } from './PostContext/textConflicts';
import { PostContextMode } from './PostContext/types';
import { PostContext, usePostContextState } from './PostContext/usePostContextState';
import { TextChoice } from './TextChoice';
import { ValidationWrapper } from './ValidationWrapper';

interface TextConflictProps {
  /** The name of the input above. */
  name: string;
  /** The newer text, as readers see it. */
  children: ReactNode;
}

/** If both the member and somebody else have changed a text, lets the member choose a version before publishing. */
export function TextConflict(props: TextConflictProps) {
  const { mode, state, saved } = usePostContextState();
  const hasConflict = mode !== PostContextMode.view && findConflicts(state, saved).includes(props.name);
  return hasConflict && <Choice {...props} />;
}

/**
 * A separate component so that its effect runs only during a conflict. Registered in TextConflict
 * itself, the flush would report an error for texts without one.
 */
function Choice({ name, children }: TextConflictProps) {
  const post = usePostContextState();
  const { saved, addFlush, resolveConflict } = post;
  const inputName = conflictInputName(name);
  const message = useTranslate({ id: 'choose_text' });
  // The effect returns what addFlush returns, which removes the flush again on cleanup. The error
  // carries the same input name as the wrapper below, which is how the message appears at this
  // box.
  useEffect(() => addFlush(() => ({ inputName, message })), [addFlush, inputName, message]);
  // The children get a copy of the context in view mode, so that components which read the mode
  // show the newer text read-only instead of as a second editor. A blank newer text gets a notice,
  // since there would be nothing to see.
  return (
    <ValidationWrapper inputName={inputName}>
      <TextChoice onChoose={(choice) => resolveConflict(name, choice)}>
        {isBlank(savedTextOf(saved, name)) ? (
          <T6 as="p">
            <Translate id="no_text" />
          </T6>
        ) : (
          <PostContext value={{ ...post, mode: PostContextMode.view }}>{children}</PostContext>
        )}
      </TextChoice>
    </ValidationWrapper>
  );
}
