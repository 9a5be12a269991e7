/*
 * Provides the toolbar command for emoji, whose popup shows a loader until the picker has arrived.
 * A picked emoji closes the popup and is then inserted at once, and a picker that fails to load is
 * caught by the error boundary.
 */
import { faFaceSmile } from '@fortawesome/free-solid-svg-icons/faFaceSmile';
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { Loader } from 'app/_components/elements/NewLoader';
import type { Command, PopupProps } from 'app/_components/FormElements/RichTextEditor/toolbar/Command';
import { preloadable } from 'app/_helpers/preloadable';
import styled from 'app/theme/styled';
import { Suspense } from 'react';

const EmojiDropdown = preloadable(() => import('./EmojiDropdown'));

function EmojiPopup({ engine, close }: PopupProps) {
  const insert = (emoji: string) => {
    close();
    // The class starts with fr-, so cleanPastedHTML keeps the span when the text is copied and
    // pasted. A normal space at the end of a block would collapse, hence the non-breaking one.
    engine.insertHTML(`<span class="fr-deletable">${emoji}</span>&nbsp;`);
  };
  return (
    <StyledPlace
      // Keeps key presses in the picker's search field away from the editor.
      onKeyDownCapture={(event) => {
        // Handled while capturing, so Escape closes the popup before the picker itself can react
        // to it.
        if (event.key !== 'Escape') return;
        event.stopPropagation();
        close();
      }}
    >
      <ErrorBoundary>
        <Suspense fallback={<Loader size={50} />}>
          <EmojiDropdown onPick={insert} />
        </Suspense>
      </ErrorBoundary>
    </StyledPlace>
  );
}

export const emojiPlugin: Record<string, Command> = {
  emojiButton: { title: 'Emoji', icon: faFaceSmile, Popup: EmojiPopup },
};

/** Has the size of the picker, which takes a moment to load. */
const StyledPlace = styled.div`
  position: relative;
  width: 22rem;
  max-width: 100%;
  height: 435px;
`;
