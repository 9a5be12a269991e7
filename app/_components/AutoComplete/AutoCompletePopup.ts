import Popper from '@mui/material/Popper';
import styled from 'app/theme/styled';

/** The dark panel with a picker's options. */
export const AutoCompletePopup = styled(Popper)`
  && {
    z-index: 14000;
  }
  && .MuiAutocomplete-paper {
    margin: 0;
    border-radius: 0.375rem;
    background: ${({ theme }) => theme.color.neutral[600]};
    box-shadow: ${({ theme }) => theme.shadow.big};
    color: ${({ theme }) => theme.color.white};
  }
  && .MuiAutocomplete-listbox {
    max-height: 22rem;
    padding: 0;
  }
  && .MuiAutocomplete-option {
    gap: 0.5rem;
    box-sizing: border-box;
    min-height: 2.5rem;
    padding: 0.25rem 0.75rem;
    font-size: 1.25rem;
    &[aria-disabled='true'] {
      opacity: 1;
    }
    &.Mui-focused,
    &:hover {
      background: ${({ theme }) => theme.color.neutral[500]};
    }
  }
`;
