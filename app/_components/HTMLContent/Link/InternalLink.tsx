import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import styled from 'app/theme/styled';
import { TContent } from 'app/theme/typography';
import { type DOMNode, domToReact, type Element } from 'html-react-parser';
import type { HTMLAttributes, MouseEventHandler } from 'react';
import { Link as RouterLink } from 'react-router';

/** The class and style that a text gives a link. */
export type LinkLook = Pick<HTMLAttributes<HTMLElement>, 'className' | 'style'>;

export interface InternalLinkProps {
  pathName: string;
  /** The query and fragment of the URL. */
  search?: string;
  text?: string;
  loading?: boolean;
  look?: LinkLook;
  node?: Element;
  onClick?: MouseEventHandler<HTMLAnchorElement>;
}

/** A link to another page of the app, either as in the text or as a chip with the app's icon. */
export function InternalLink({
  pathName,
  search = '',
  text = '',
  loading = false,
  look,
  node,
  onClick,
}: InternalLinkProps) {
  const { app_icon_url } = useAppSettings();
  const path = pathName + search;
  if (node)
    return (
      <StyledPlainLink {...look} to={path} onClick={onClick}>
        {domToReact(node.children as DOMNode[])}
      </StyledPlainLink>
    );
  const icon = typeof app_icon_url === 'string' ? app_icon_url.replace('.png', '_15x15.png') : undefined;
  return (
    <StyledAppLink to={path} style={{ backgroundImage: icon && `url(${JSON.stringify(icon)})` }}>
      <TContent>{(!loading && text) || pathName}</TContent>
    </StyledAppLink>
  );
}

const StyledPlainLink = styled(RouterLink)`
  color: ${({ theme }) => theme.color.linkText};
  text-decoration: underline;
  text-underline-offset: 0.15em;
`;

const StyledAppLink = styled(RouterLink)`
  display: inline-block;
  max-width: 100%;
  box-sizing: border-box;
  padding: 0 0.25rem 0 1.5rem;
  border-radius: 0.25rem;
  background: ${({ theme }) => theme.color.neutral[100]} 4px center / 1rem no-repeat;
  color: ${({ theme }) => theme.color.accentText};
  font-size: 0.9rem;
  text-decoration: none;
`;
