import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T5 } from 'app/theme/typography';
import type { ReactNode } from 'react';
import { Link as RouterLink, useLocation, useNavigate } from 'react-router';

interface LinkProps {
  children: ReactNode;
  to?: string;
  /** Returns to the previous form, or opens `to` if the page was opened directly. */
  goBack?: boolean;
  className?: string;
}

/** A link between the forms of the sign-in page. */
export function Link({ children, to = '/', goBack = false, className }: LinkProps) {
  const navigate = useNavigate();
  const hasPage = useLocation().key !== 'default';
  return (
    <StyledLink
      to={to}
      className={className}
      onClick={(event) => {
        if (!goBack || !hasPage) return;
        event.preventDefault();
        void navigate(-1);
      }}
    >
      <T5>{children}</T5>
    </StyledLink>
  );
}

const StyledLink = styled(RouterLink)`
  display: block;
  width: fit-content;
  margin: 0.5rem auto;
  border-radius: 0.25rem;
  color: ${({ theme }) => theme.color.neutral[600]};
  text-align: center;
  text-decoration: none;
  ${focusRing}
  &:hover {
    text-decoration: underline;
  }
`;
