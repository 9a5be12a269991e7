import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { T6 } from 'app/theme/typography';
import { type ReactNode, useEffect } from 'react';
import { isBlank } from './PostContext/isBlank';
import { choiceOf, isChangedByBoth, savedTextOf } from './PostContext/sharedTexts';
import { PostContextMode } from './PostContext/types';
import { PostContext, usePostContextState } from './PostContext/usePostContextState';
import { TextChoice } from './TextChoice';
import { ValidationWrapper } from './ValidationWrapper';

interface NewerTextProps {
  /** The name of the input above. */
  name: string;
  /** The newer text, as readers see it. */
  children: ReactNode;
}

/** If both the member and somebody else have changed a text, lets the member choose a version before publishing. */
export function NewerText(props: NewerTextProps) {
  const { mode, state, base = null, saved, savingDraft } = usePostContextState();
  // The response to the member's own save is no change by somebody else.
  if (mode === PostContextMode.view || savingDraft) return null;
  return isChangedByBoth(state.content, props.name, base, saved) && <Choice {...props} />;
}

function Choice({ name, children }: NewerTextProps) {
  const post = usePostContextState();
  const { saved, addFlush, chooseText } = post;
  const inputName = choiceOf(name);
  const message = useTranslate({ id: 'choose_text' });
  useEffect(() => addFlush(() => ({ inputName, message })), [addFlush, inputName, message]);
  return (
    <ValidationWrapper inputName={inputName}>
      <TextChoice onChoose={(choice) => chooseText(name, choice)}>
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
