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
  /** Of the input above it. */
  name: string;
  /** What a reader sees in its place. */
  children: ReactNode;
}

/** Where both have changed a text, the member chooses before anything is published. */
export function NewerText(props: NewerTextProps) {
  const { mode, state, base = null, saved, savingDraft } = usePostContextState();
  // What a save brings with it is no news.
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
