import { faArrowUpRightFromSquare } from '@fortawesome/free-solid-svg-icons/faArrowUpRightFromSquare';
import { Glyph } from 'app/_components/Icon/Glyph';
import { isLoggedIn } from 'app/_helpers/auth';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { openExternalLink } from 'app/native/openExternalLink';
import styled from 'app/theme/styled';
import { T5 } from 'app/theme/typography';
import { attributesToProps, type DOMNode, domToReact, type Element } from 'html-react-parser';
import type { MouseEvent, ReactNode } from 'react';
import { classifyLink } from './classifyLink';
import { InternalLink, type LinkLook } from './InternalLink';
import { linkTypeMap } from './linkTypeMap';
import { scrollToAnchor } from './scrollToAnchor';

interface LinkProps {
  url: string;
  text?: string;
  /** The original anchor element, whose content is shown. */
  node?: Element;
  /** Keeps the class and style of the original link. */
  keepLinkStyle?: boolean;
  /** Fetches the title of the linked post or room. */
  isLoaded?: boolean;
}

/**
 * A link in a stored text: to an anchor in the text, a post or room with its title, another page of the app, or an
 * external page.
 */
export function Link({ url, text, node, keepLinkStyle, isLoaded = true }: LinkProps) {
  const { domain_name } = useAppSettings();
  const link = classifyLink(url, domain_name);
  const look = keepLinkStyle && node ? readLook(node) : undefined;
  if (url.startsWith('#'))
    return <InternalLink pathName="" search={url} look={look} node={node} onClick={scrollToAnchor} />;
  if (!link)
    return (
      <OutsideLink url={url} look={look}>
        {node ? domToReact(node.children as DOMNode[]) : <T5>{text}</T5>}
      </OutsideLink>
    );
  const { type, id, pathName, search } = link;
  const shared = { pathName, search, look, node };
  // Titles can only be fetched after sign-in. Before that, the path is shown.
  const TypedLink = isLoaded && /^\d+$/.test(id) && isLoggedIn() ? linkTypeMap[type] : undefined;
  return TypedLink ? <TypedLink id={id} {...shared} /> : <InternalLink {...shared} />;
}

function readLook({ attribs }: Element): LinkLook {
  const { className, style } = attributesToProps(attribs);
  return { className, style } as LinkLook;
}

interface OutsideLinkProps {
  url: string;
  look?: LinkLook;
  children: ReactNode;
}

function OutsideLink({ url, look, children }: OutsideLinkProps) {
  const open = (event: MouseEvent) => {
    event.preventDefault();
    openExternalLink(url);
  };
  return (
    <StyledOutsideLink {...look} href={url} onClick={open}>
      {children}
      <Glyph icon={faArrowUpRightFromSquare} />
    </StyledOutsideLink>
  );
}

const StyledOutsideLink = styled.a`
  position: relative;
  display: inline-block;
  max-width: 100%;
  padding-right: 1rem;
  color: ${({ theme }) => theme.color.linkText};
  text-decoration: none;
  > svg:last-child {
    position: absolute;
    right: 0;
    bottom: 0.5rem;
    font-size: 0.8rem;
    color: ${({ theme }) => theme.color.neutral[400]};
  }
`;
