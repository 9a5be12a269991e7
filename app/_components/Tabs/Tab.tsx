import KitTab, { type TabProps as KitTabProps } from '@mui/material/Tab';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { BadgedLabel, type BadgedLabelProps } from './BadgedLabel';

export interface TabProps extends Omit<KitTabProps, 'label'>, BadgedLabelProps {
  textColor?: 'primary' | 'secondary' | 'inherit';
}

export function Tab({ label, badgeText, selected, ...rest }: TabProps) {
  const content = <BadgedLabel label={label} badgeText={badgeText} selected={selected} />;
  return <StyledTab {...{ selected }} {...rest} disableRipple label={content} />;
}

const StyledTab = styled(KitTab)<Pick<TabProps, 'textColor'>>`
  &.MuiTab-root {
    min-width: 0;
    min-height: 2.5rem;
    padding: 0.5rem;
    border-radius: 0.375rem;
    opacity: 1;
    color: ${({ theme: { color }, textColor }) =>
      textColor === 'secondary' ? color.white : color.neutral[600]};
    ${innerFocusRing}
  }
  &.Mui-disabled {
    opacity: 0.5;
  }
`;
