/*
 * Renders a button that copies the given text and briefly shows a note after a successful copy.
 * Both are positioned absolutely, so the caller has to provide a positioned ancestor around the
 * text.
 */
import { copyToClipboard } from 'app/_helpers/copyToClipboard';
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { useState } from 'react';
import type { Styles } from './legacyKit';

const NOTE_TIME = 2000;

interface CopyButtonProps {
  text: string;
  styles?: Styles;
}

/** @deprecated A button in the corner of a text that copies it, for the legacy screens. */
export function CopyButton({ text, styles }: CopyButtonProps) {
  const [copied, setCopied] = useState(false);
  const hideNote = useDebounce(() => setCopied(false), NOTE_TIME);
  // The result of the copy decides about the note: a failed attempt removes a note that is still
  // visible, and only a successful one schedules its removal through `hideNote`, with a delay of
  // 2000 ms.
  const copy = () => {
    const hasCopied = copyToClipboard(text);
    setCopied(hasCopied);
    if (hasCopied) hideNote();
  };
  return (
    <>
      {copied && <StyledNote role="status">copied to clipboard</StyledNote>}
      <StyledCopy type="button" onClick={copy} style={styles}>
        Copy
      </StyledCopy>
    </>
  );
}

/**
 * The negative offset puts the note above the top edge of the positioned ancestor, clear of the
 * button.
 */
const StyledNote = styled.em`
  position: absolute;
  top: -16px;
  right: 6px;
  z-index: 100;
  font-size: 0.8rem;
`;

const StyledCopy = styled.button`
  position: absolute;
  top: 6px;
  right: 6px;
  padding: 6px;
  border: none;
  border-radius: 3px;
  background: ${({ theme }) => theme.color.white};
  color: ${({ theme }) => theme.color.neutral[600]};
  font-family: inherit;
  font-size: 0.7rem;
  text-transform: uppercase;
  cursor: pointer;
  ${innerFocusRing}
`;
