import type { Theme } from '@emotion/react';
import { decodeEntities } from 'app/_helpers/decodeEntities';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T4, T7 } from 'app/theme/typography';
import { visuallyHidden } from 'app/theme/visuallyHidden';
import { type ReactNode, useMemo } from 'react';
import { CoverBox } from './CoverBox';

interface PostBaseProps {
  cover?: ReactNode;
  sectionLabel?: ReactNode;
  /** Positions itself in the row's upper corner. */
  bookmarkedFeatureIcon?: ReactNode;
  /** As stored, with HTML entities. */
  title?: string;
  archived?: boolean;
  userAvatar?: ReactNode;
  displayName?: string | null;
  timestamp?: ReactNode;
  /** Shown in the row's lower corner. */
  commentIcon?: ReactNode;
  /** Undefined for items that can't be read, such as rooms. */
  read?: boolean;
  selected?: boolean;
}

/** The layout of a post's row, and of all rows that look like one. */
export function PostBase({
  cover,
  sectionLabel = 'Section',
  bookmarkedFeatureIcon,
  title = 'Title',
  archived = false,
  userAvatar,
  displayName,
  timestamp,
  commentIcon,
  read,
  selected = false,
}: PostBaseProps) {
  const shownTitle = useMemo(() => decodeEntities(title), [title]);
  const look = { read, selected };
  return (
    <StyledPost look={look}>
      <CoverBox selected={selected}>{cover}</CoverBox>
      <StyledTexts>
        <StyledTop hasCorner={Boolean(bookmarkedFeatureIcon)}>
          <StyledName>{sectionLabel}</StyledName>
          {archived && (
            <StyledBadge>
              <Translate id="archived" />
            </StyledBadge>
          )}
        </StyledTop>
        <StyledTitle look={look}>{shownTitle}</StyledTitle>
        {read === false && (
          <StyledHiddenText>
            <Translate id="unread" />
          </StyledHiddenText>
        )}
        {(userAvatar || displayName || timestamp || commentIcon) && (
          <StyledBottom>
            {userAvatar}
            {displayName && <StyledName>{displayName}</StyledName>}
            {timestamp}
            {commentIcon}
          </StyledBottom>
        )}
      </StyledTexts>
      {bookmarkedFeatureIcon}
    </StyledPost>
  );
}

interface Look {
  read: boolean | undefined;
  selected: boolean;
}

/** Unread posts have a stronger color than read ones. */
function textColor({ color }: Theme, { read, selected }: Look) {
  if (selected) return color.derivedSecondaryText;
  return read ? color.fadedText : color.neutral[500];
}

const ownProps = { shouldForwardProp: (name: string) => name !== 'look' && name !== 'hasCorner' };

const StyledPost = styled('div', ownProps)<{ look: Look }>`
  position: relative;
  display: flex;
  gap: 0.75rem;
  padding: 0.75rem;
  color: ${({ theme, look }) => textColor(theme, look)};
`;

const StyledTexts = styled.div`
  display: flex;
  flex: 1;
  flex-direction: column;
  gap: 0.125rem;
  min-width: 0;
`;

const StyledTop = styled('div', ownProps)<{ hasCorner: boolean }>`
  display: flex;
  gap: 0.5rem;
  align-items: center;
  justify-content: space-between;
  margin-inline-end: ${({ hasCorner }) => (hasCorner ? '1.5rem' : 0)};
`;

const StyledTitle = styled(T4, ownProps)<{ look: Look }>`
  display: -webkit-box;
  overflow: hidden;
  overflow-wrap: anywhere;
  unicode-bidi: plaintext;
  -webkit-box-orient: vertical;
  -webkit-line-clamp: 3;
  color: ${({ theme, look }) => (look.read || look.selected ? 'inherit' : theme.color.linkText)};
  /* Not everybody can distinguish the colors. */
  font-weight: ${({ look }) => (look.read ? 400 : look.read === false ? 700 : 600)};
`;

const StyledHiddenText = styled.span`
  ${visuallyHidden}
`;

const StyledBottom = styled.div`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  min-height: 1.5625rem;
  margin-top: 0.25rem;
`;

const StyledName = styled(T7)`
  overflow: hidden;
  text-overflow: ellipsis;
  white-space: nowrap;
`;

const StyledBadge = styled(T7)`
  /* Compensates the padding, so that the badge doesn't make the line higher. */
  margin: calc(-0.125rem - 1px) 0;
  padding: 0.125rem 0.375rem;
  border: 1px solid currentColor;
  border-radius: 0.375rem;
`;
