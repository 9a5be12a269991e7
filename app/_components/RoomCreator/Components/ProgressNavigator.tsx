import { css } from '@emotion/react';
import { faFolder } from '@fortawesome/free-solid-svg-icons/faFolder';
import { faGear } from '@fortawesome/free-solid-svg-icons/faGear';
import { faList } from '@fortawesome/free-solid-svg-icons/faList';
import { faPlus } from '@fortawesome/free-solid-svg-icons/faPlus';
import { Glyph } from 'app/_components/Icon/Glyph';
import { COMPACT_WIDTH } from 'app/_components/RoomCreator/Utils/StyledComponents';
import { bareButton } from 'app/theme/bareButton';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';

const STEPS = [
  { label: 'Details', title: 'Info', icon: faList },
  { label: 'Folders', title: 'Folders', icon: faFolder },
  { label: 'Settings', title: 'Options', icon: faGear },
  { label: 'Invite', title: 'Members', icon: faPlus },
];

interface ProgressNavigatorProps {
  page: number;
  /** Opens any step. Undefined for a new room, whose steps follow each other. */
  onNavigate?: (page: number) => void;
}

/** The progress through the wizard. */
export function ProgressNavigator({ page, onNavigate }: ProgressNavigatorProps) {
  return (
    <StyledSteps>
      {STEPS.map(({ label, title, icon }, index) => {
        const step = index + 1;
        return (
          <StyledStep key={label} isReached={page >= step}>
            <StyledCell
              as={onNavigate ? 'button' : 'span'}
              title={title}
              aria-label={label}
              aria-current={page === step ? 'step' : undefined}
              onClick={onNavigate && (() => onNavigate(step))}
            >
              <StyledLabel>{label}</StyledLabel>
              <Glyph icon={icon} />
            </StyledCell>
          </StyledStep>
        );
      })}
    </StyledSteps>
  );
}

const StyledSteps = styled.ol`
  display: flex;
  justify-content: center;
  width: 100%;
  margin: 0;
  padding: 0;
  list-style: none;
`;

/** Includes the line from the previous step. */
const StyledStep = styled('li', { shouldForwardProp: (name) => name !== 'isReached' })<{
  isReached: boolean;
}>`
  display: flex;
  align-items: center;
  min-width: 0;
  ${({ theme, isReached }) => css`
    color: ${isReached ? theme.color.accentText : theme.color.fadedText};
    &:not(:first-of-type)::before {
      content: '';
      width: min(126px, 9vw);
      height: 3px;
      background: ${isReached ? theme.color.accentText : theme.color.neutral[300]};
    }
  `}
`;

const StyledCell = styled.span`
  ${bareButton}
  display: flex;
  flex-direction: column;
  align-items: center;
  justify-content: center;
  gap: 0.125rem;
  width: 70px;
  height: 2.5rem;
  border-radius: 0.375rem;
  color: inherit;
  cursor: default;
  ${focusRing}
  button& {
    cursor: pointer;
    &:hover {
      color: ${({ theme }) => theme.color.neutral[600]};
    }
  }
`;

const StyledLabel = styled.span`
  border-bottom: 1px solid transparent;
  font-size: 0.875rem;
  line-height: 1rem;
  [aria-current] > & {
    border-color: currentColor;
  }
  @media (max-width: ${COMPACT_WIDTH}px) {
    display: none;
  }
`;
