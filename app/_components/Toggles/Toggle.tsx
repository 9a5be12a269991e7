import KitTab from '@mui/material/Tab';
import { BadgedLabel } from 'app/_components/Tabs/BadgedLabel';
import type { TabProps } from 'app/_components/Tabs/Tab';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';

export function Toggle({ label, badgeText, selected, ...rest }: TabProps) {
  const content = <BadgedLabel label={label} badgeText={badgeText} selected={selected} />;
  return <StyledToggle {...{ selected }} {...rest} disableRipple label={content} />;
}

const StyledToggle = styled(KitTab)<Pick<TabProps, 'textColor'>>`
  &.MuiTab-root {
    min-width: 0;
    min-height: 2.25rem;
    margin: 0.125rem;
    padding: 0.25rem 0.75rem;
    border-radius: 0.375rem;
    opacity: 1;
    color: ${({ theme }) => theme.color.neutral[600]};
    ${innerFocusRing}
  }
  &.MuiTab-textColorPrimary.Mui-selected {
    background: ${({ theme }) => theme.color.white};
    box-shadow: ${({ theme }) => theme.shadow.light};
  }
  &.Mui-disabled {
    opacity: 0.5;
  }
`;
