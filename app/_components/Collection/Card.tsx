/*
 * Lays out a cover and a name in one row, with optional content below. The row becomes a router
 * link only if an address is given. The children stay outside of that link, so they can contain
 * links of their own, which HTML doesn't allow inside another link.
 */
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T4 } from 'app/theme/typography';
import type { ReactNode } from 'react';
import { Link } from 'react-router';

interface CardProps {
  cover: ReactNode;
  name?: string;
  /** The link of the card's title. Without it, the title is plain text. */
  href?: string;
  children?: ReactNode;
}

/** A menu link as a card, with its content below. */
export function Card({ cover, name, href, children }: CardProps) {
  const line = (
    <StyledLine>
      <StyledCover>{cover}</StyledCover>
      <StyledName>{name}</StyledName>
    </StyledLine>
  );
  return (
    <StyledCard>
      {href ? <StyledLink to={href}>{line}</StyledLink> : line}
      {children}
    </StyledCard>
  );
}

const StyledCard = styled.div`
  box-sizing: border-box;
  width: 18.5rem;
  max-width: 100%;
  margin: 0 2px 4px;
  overflow: hidden;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
`;

/**
 * The card clips its overflow, so the focus outline is moved inward.
 */
const StyledLink = styled(Link)`
  display: block;
  border-radius: 0.375rem;
  color: inherit;
  text-decoration: none;
  ${focusRing}
  &:focus-visible {
    outline-offset: -2px;
  }
`;

const StyledLine = styled.span`
  display: flex;
  align-items: center;
  gap: 0.75rem;
  padding: 0.5rem;
`;

const StyledCover = styled.span`
  display: flex;
  align-items: center;
  justify-content: center;
  flex: none;
  width: 4.5rem;
  height: 4.5rem;
  color: ${({ theme }) => theme.color.accentText};
`;

/**
 * Lets a long word without spaces break instead of being clipped at the card's edge.
 */
const StyledName = styled(T4)`
  min-width: 0;
  overflow-wrap: anywhere;
`;
