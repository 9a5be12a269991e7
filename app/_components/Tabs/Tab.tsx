/*
 * Turns `BarItem` into an underlined tab by adding the shared item styles, colours that depend on
 * `textColor`, and a line that follows the `aria-selected` attribute set by `BarItem`.
 */
import styled from 'app/theme/styled';
import { BarItem, type BarItemProps, barItem } from './BarItem';

export type TabProps = BarItemProps;

/** A tab in the underlined tab bar. */
export const Tab = styled(BarItem)`
  ${barItem}
  position: relative;
  min-height: 2.5rem;
  padding: 0.5rem;
  color: ${({ theme: { color }, textColor }) =>
    textColor === 'secondary' ? color.white : color.neutral[600]};
  /* Part of the selected tab, so that its position needn't be measured. */
  &[aria-selected='true']::after {
    content: '';
    position: absolute;
    inset: auto 0 0;
    border-bottom: 2px solid
      ${({ theme: { color }, textColor }) =>
        textColor === 'secondary' ? color.menuAccent : color.accentText};
  }
`;
