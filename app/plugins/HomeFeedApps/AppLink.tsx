/*
 * Draws a shortcut as a square tile that links to its target, with an icon above a name. The face
 * is separate from the link, and the tile's styles are exported, so both can be used without
 * navigation. The icon is chosen by name first, then by image URL, with a general glyph as the
 * last resort.
 */
import { css } from '@emotion/react';
import { faComments } from '@fortawesome/free-regular-svg-icons/faComments';
import { Picture } from 'app/_components/elements/Picture';
import { Glyph } from 'app/_components/Icon/Glyph';
import { useNamedIcon } from 'app/_components/Icon/useNamedIcon';
import { innerFocusRing } from 'app/theme/focusRing';
import { hoverOnly } from 'app/theme/hoverOnly';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { Link } from 'react-router';

/** A menu link, as the server sends it with the shortcuts. */
export interface AppLinkRecord {
  id: string;
  value: string;
  href: string;
  /**
   * Takes precedence over `iconUrl`, which is used only if the lookup of this name gives null.
   */
  iconName?: string | null;
  iconUrl?: string | null;
}

export function AppLink({ link }: { link: AppLinkRecord }) {
  return (
    <StyledTile to={link.href} title={link.value}>
      <AppFace {...link} />
    </StyledTile>
  );
}

/** The icon of a link, with its name below. */
export function AppFace({ value, iconName, iconUrl }: Partial<AppLinkRecord>) {
  // The lookup has three outcomes: an icon, which is drawn; null, which leads to the picture or
  // the general glyph; and undefined, for which nothing is drawn.
  const icon = useNamedIcon(iconName);
  const iconElement = icon !== undefined && <Glyph icon={icon ?? faComments} />;
  return (
    <>
      <StyledIcon>
        {icon === null && iconUrl ? (
          <StyledPicture src={iconUrl} fallback={iconElement} loading="lazy" />
        ) : (
          iconElement
        )}
      </StyledIcon>
      <StyledName>{value}</StyledName>
    </>
  );
}

/** The square that holds a link's icon. */
export const appTile = css`
  display: flex;
  flex-direction: column;
  align-items: center;
  justify-content: space-between;
  box-sizing: border-box;
  width: 7rem;
  max-width: 100%;
  height: 7rem;
  padding: 0.375rem;
  border-radius: 0.375rem;
`;

const StyledTile = styled(Link)`
  ${appTile}
  color: ${({ theme }) => theme.color.neutral[600]};
  text-decoration: none;
  ${innerFocusRing}
  ${({ theme }) =>
    hoverOnly(css`
      &:hover {
        background: ${theme.color.neutral[100]};
      }
    `)}
`;

/**
 * The fixed height equals that of the picture, so the name keeps its place even while no icon is
 * drawn.
 */
const StyledIcon = styled.span`
  display: flex;
  align-items: center;
  justify-content: center;
  height: 4.75rem;
  font-size: 4rem;
`;

/**
 * An image that isn't square is cropped to the circle instead of being distorted.
 */
const StyledPicture = styled(Picture)`
  width: 4.75rem;
  height: 4.75rem;
  border-radius: 50%;
  object-fit: cover;
`;

/**
 * Long names are cut off with an ellipsis, which is why the tile also has the full name as its
 * `title`.
 */
const StyledName = styled(T6)`
  max-width: 100%;
  overflow: hidden;
  text-overflow: ellipsis;
  white-space: nowrap;
`;
