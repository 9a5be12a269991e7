import { css } from '@emotion/react';
import { faChevronDown } from '@fortawesome/free-solid-svg-icons/faChevronDown';
import { faChevronUp } from '@fortawesome/free-solid-svg-icons/faChevronUp';
import { faTrash } from '@fortawesome/free-solid-svg-icons/faTrash';
import { SwitchControl } from 'app/_components/FormElements';
import { Icon } from 'app/_components/Icon';
import { onFirstClick } from 'app/_helpers/onFirstClick';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import type { ChangeEventHandler } from 'react';

interface OptionsBarProps {
  isOpen: boolean;
  isFirst: boolean;
  isLast: boolean;
  /** Options that are undefined aren't shown. */
  isRequired?: boolean;
  isCover?: boolean;
  onRequire: ChangeEventHandler<HTMLInputElement>;
  onMakeCover: ChangeEventHandler<HTMLInputElement>;
  onMoveUp: () => void;
  onMoveDown: () => void;
  onRemove: () => void;
}

/** The actions for a file in the list. */
export function OptionsBar({
  isOpen,
  isFirst,
  isLast,
  isRequired,
  isCover,
  onRequire,
  onMakeCover,
  onMoveUp,
  onMoveDown,
  onRemove,
}: OptionsBarProps) {
  return (
    <StyledFold isOpen={isOpen} inert={!isOpen}>
      <StyledBar>
        {isRequired !== undefined && (
          <StyledSwitch>
            <T6>Make required</T6>
            <SwitchControl relative checked={isRequired} onChange={onRequire} />
          </StyledSwitch>
        )}
        {isCover !== undefined && (
          <StyledSwitch>
            <T6>Make cover</T6>
            <SwitchControl relative checked={isCover} onChange={onMakeCover} />
          </StyledSwitch>
        )}
        <Icon
          className={isFirst ? 'hidden' : ''}
          icon={faChevronUp}
          label="Move up"
          disabled={isFirst}
          onClick={onMoveUp}
        />
        <Icon
          className={isLast ? 'hidden' : ''}
          icon={faChevronDown}
          label="Move down"
          disabled={isLast}
          onClick={onMoveDown}
        />
        <Icon icon={faTrash} label="Remove" onClick={onFirstClick(onRemove)} />
      </StyledBar>
    </StyledFold>
  );
}

const StyledFold = styled('div', { shouldForwardProp: (name) => name !== 'isOpen' })<{ isOpen: boolean }>`
  display: grid;
  grid-template-rows: ${({ isOpen }) => (isOpen ? '1fr' : '0fr')};
  transition: grid-template-rows 0.1s;
`;

const StyledBar = styled.div`
  display: flex;
  flex-wrap: wrap;
  align-items: center;
  justify-content: flex-end;
  min-height: 0;
  overflow: hidden;
  ${({ theme }) => css`
    background: ${theme.color.neutral[600]};
    color: ${theme.color.white};
  `}
  .hidden {
    opacity: 0;
  }
`;

const StyledSwitch = styled.label`
  display: flex;
  align-items: center;
  padding-inline-start: 0.5rem;
  cursor: pointer;
`;
