/*
 * Draws a bordered box that takes the same frame props as the field controls but keeps those that
 * mean nothing on a `div` away from the DOM.
 */
import styled from 'app/theme/styled';
import type { HTMLAttributes } from 'react';
import type { FramedControlProps } from './withWrapper';

type ContainerProps = Omit<HTMLAttributes<HTMLDivElement>, keyof FramedControlProps> & FramedControlProps;

/** A box around related fields. */
export function Container({ label: _label, required: _required, onError: _onError, ...box }: ContainerProps) {
  // The box is only announced as a group when something names it. The spread comes last, so a
  // `role` from the caller wins.
  return <StyledContainer role={box['aria-labelledby'] ? 'group' : undefined} {...box} />;
}

const StyledContainer = styled.div`
  padding: 0.5rem;
  border: 2px solid ${({ theme }) => theme.color.neutral[200]};
  border-radius: 6px;
`;
