import 'app/theme/kitTheme';
import { faCheck } from '@fortawesome/free-solid-svg-icons/faCheck';
import KitMenu from '@mui/material/Menu';
import MenuItem from '@mui/material/MenuItem';
import { Glyph } from 'app/_components/Icon/Glyph';
import { useCloseOnBack } from 'app/_helpers/router/leaveBlockers';
import styled from 'app/theme/styled';
import type { SelectOption } from './selectOption';

interface SelectMenuProps {
  id: string;
  anchor: HTMLElement;
  options: readonly SelectOption[];
  chosen?: SelectOption;
  /** The accessible name of the menu, unless `labelId` refers to an element with one. */
  label?: string;
  labelId?: string;
  onChoose: (option: SelectOption) => void;
  onClose: () => void;
}

export function SelectMenu({
  id,
  anchor,
  options,
  chosen,
  label,
  labelId,
  onChoose,
  onClose,
}: SelectMenuProps) {
  useCloseOnBack(onClose, true);
  return (
    <StyledMenu
      open
      anchorEl={anchor}
      onClose={onClose}
      anchorOrigin={{ vertical: 'bottom', horizontal: 'left' }}
      transformOrigin={{ vertical: 'top', horizontal: 'left' }}
      marginThreshold={1}
      slotProps={{
        paper: { style: { minWidth: anchor.offsetWidth } },
        list: {
          id,
          role: 'listbox',
          'aria-label': label,
          'aria-labelledby': labelId,
          disableListWrap: true,
        },
      }}
    >
      {options.map((option) => (
        <StyledOption
          key={option.value}
          role="option"
          selected={option === chosen}
          aria-selected={option === chosen}
          disabled={option.isGroupLabel || option.disabled}
          isIndented={option.suboption ?? false}
          onClick={() => onChoose(option)}
        >
          {option === chosen && <StyledMark icon={faCheck} />}
          {option.label}
        </StyledOption>
      ))}
    </StyledMenu>
  );
}

const StyledMenu = styled(KitMenu)`
  .MuiMenu-paper {
    background: ${({ theme }) => theme.color.neutral[600]};
    color: ${({ theme }) => theme.color.white};
  }
  .MuiMenu-list {
    padding: 0;
  }
`;

const StyledMark = styled(Glyph)`
  position: absolute;
  inset-inline-start: 0.375rem;
  font-size: 0.75rem;
`;

const StyledOption = styled(MenuItem, { shouldForwardProp: (name) => name !== 'isIndented' })<{
  isIndented: boolean;
}>`
  /* Overrides Material UI's height for wide screens. */
  && {
    min-height: 2.5rem;
  }
  padding-inline-start: ${({ isIndented }) => (isIndented ? '2.5rem' : '1.5rem')};
  white-space: normal;
  overflow-wrap: anywhere;
  font: 600 0.875rem / 1.25rem ${({ theme }) => theme.font.family};
  &:hover,
  &.Mui-focusVisible {
    background: ${({ theme }) => theme.color.neutral[500]};
  }
  &&.Mui-selected {
    background: ${({ theme }) => theme.color.neutral[700]};
  }
`;
