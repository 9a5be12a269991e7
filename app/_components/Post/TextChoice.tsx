/*
 * Shows a notice, the newer text and two buttons, one for each version. It keeps no state and
 * changes no text itself: a click only reports the decision through onChoose, and the parent has
 * to apply it and stop rendering the box.
 */
import { css } from '@emotion/react';
import { Button } from 'app/_components/FormElements';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import type { ReactNode } from 'react';

interface TextChoiceProps {
  /**
   * Called with isNewer false to keep the member's own text and true to take the other one.
   * Nothing here blocks a second click, so the box stays until the parent removes it.
   */
  onChoose: (choice: { isNewer: boolean }) => void;
  /** The newer text, as readers see it. */
  children: ReactNode;
}

/**
 * Shown below a text that somebody else has changed since the member started editing. Lets the member choose a
 * version.
 */
export function TextChoice({ onChoose, children }: TextChoiceProps) {
  return (
    <StyledChoice>
      <T6 role="alert">
        <Translate id="newer_text" />
      </T6>
      {children}
      <StyledButtons>
        <Button
          tertiary
          width="auto"
          text={<Translate id="keep_own_text" />}
          onClick={() => onChoose({ isNewer: false })}
        />
        <Button
          secondary
          width="auto"
          text={<Translate id="take_newer_text" />}
          onClick={() => onChoose({ isNewer: true })}
        />
      </StyledButtons>
    </StyledChoice>
  );
}

const StyledChoice = styled.div`
  margin-bottom: 0.75rem;
  padding: 0.5rem 0.75rem;
  border-radius: 0.375rem;
  ${({ theme }) => css`
    border: 2px solid ${theme.color.accentText};
    color: ${theme.color.neutral[600]};
  `}
`;

const StyledButtons = styled.div`
  display: flex;
  flex-wrap: wrap;
  justify-content: flex-end;
  gap: 0.5rem;
`;
