import { css } from '@emotion/react';
import { faTriangleExclamation } from '@fortawesome/free-solid-svg-icons/faTriangleExclamation';
import { findUnfinished } from 'app/_components/FormElements/useUnfinishedText';
import { Glyph } from 'app/_components/Icon/Glyph';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { usePostContextState } from './PostContext/usePostContextState';

const DEFAULT_VALIDATION_TEXT = 'Please compete this field';
const HIGHLIGHT_DELAY = 100;

interface ValidationWrapperProps {
  /** The field's name, or "title". */
  inputName: string;
  children: ReactNode;
}

/** Wraps a control and shows its validation error until the member focuses it. */
export function ValidationWrapper({ inputName, children }: ValidationWrapperProps) {
  const { validationErrors, addFlush } = usePostContextState();
  // The last error is about invalid input, while the first may only say that the value is missing.
  const error = validationErrors.findLast((entry) => entry.inputName === inputName);
  const isFirst = error !== undefined && inputName === validationErrors[0]?.inputName;
  const [isHighlighted, setHighlighted] = useState(error !== undefined);
  const frame = useRef<HTMLDivElement>(null);

  useEffect(
    () =>
      addFlush(() => {
        const unfinished = findUnfinished(frame.current);
        return unfinished && { inputName, message: unfinished.validationMessage };
      }),
    [addFlush, inputName],
  );

  useEffect(() => {
    if (!error) return setHighlighted(false);
    if (isFirst) frame.current?.scrollIntoView({ behavior: 'smooth', block: 'center' });
    const timer = window.setTimeout(() => setHighlighted(true), HIGHLIGHT_DELAY);
    return () => window.clearTimeout(timer);
  }, [error, isFirst]);

  const settle = () => setHighlighted(false);
  return (
    <StyledFrame
      ref={frame}
      isHighlighted={isHighlighted}
      onClick={settle}
      onInput={settle}
      onDrop={settle}
      onKeyDown={({ key }) => key === 'Enter' && settle()}
    >
      {children}
      {isHighlighted && (
        <StyledMessage role="alert">
          <Glyph icon={faTriangleExclamation} />
          <T6>{error?.message || DEFAULT_VALIDATION_TEXT}</T6>
        </StyledMessage>
      )}
    </StyledFrame>
  );
}

const StyledFrame = styled('div', { shouldForwardProp: (name) => name !== 'isHighlighted' })<{
  isHighlighted: boolean;
}>`
  ${({ theme, isHighlighted }) =>
    isHighlighted &&
    css`
      margin-bottom: 0.75rem;
      border-radius: 0.375rem;
      outline: 2px solid ${theme.color.accentText};
      outline-offset: 0.25rem;
      /* The field itself shows the error already. */
      &:has(.field-error) > [role='alert'] {
        display: none;
      }
    `}
`;

const StyledMessage = styled.div`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  padding: 0.5rem;
  border-radius: 0.375rem;
  ${({ theme }) => css`
    background: ${theme.color.primary};
    color: ${theme.color.primaryText};
  `}
`;
