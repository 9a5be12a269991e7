import { css } from '@emotion/react';
import { BarItem, barItem } from 'app/_components/Tabs/BarItem';
import { contrastOutline } from 'app/theme/contrastOutline';
import styled from 'app/theme/styled';

/** A button of the segmented bar. */
export const Toggle = styled(BarItem)`
  ${barItem}
  min-height: 2.25rem;
  margin: 0.125rem;
  padding: 0.25rem 0.75rem;
  color: ${({ theme }) => theme.color.neutral[600]};
  ${({ theme, selected, textColor }) =>
    selected &&
    textColor === 'primary' &&
    css`
      background: ${theme.color.white};
      box-shadow: ${theme.shadow.light};
      ${contrastOutline}
    `}
`;
