/*
 * Joins two buttons in one box: the heart toggles the member's like, and the number opens a menu
 * of those who liked. The state of the like and the mutations belong to the caller, so the same
 * widget serves posts and comments. Only the menu's anchor is kept here.
 */
import { faHeart as faHeartOutline } from '@fortawesome/free-regular-svg-icons/faHeart';
import { faChevronDown } from '@fortawesome/free-solid-svg-icons/faChevronDown';
import { faHeart } from '@fortawesome/free-solid-svg-icons/faHeart';
import { useMenuAnchor } from 'app/_components/Buttons/useMenuAnchor';
import { StyledContainer, WidgetButton } from 'app/_components/Buttons/WidgetBox';
import { Glyph } from 'app/_components/Icon/Glyph';
import { LikesMenu } from 'app/_components/MenuDropdowns';
import { onFirstClick } from 'app/_helpers/onFirstClick';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useTheme } from 'app/theme/useTheme';
import type { ComponentProps } from 'react';

interface LikesWidgetProps {
  /** The id of the post or comment. */
  id: number;
  /**
   * Shown as it is, including 0. The widget doesn't count by itself, so the caller has to update
   * it after a like.
   */
  totalLikes: number;
  likedByMe: boolean;
  /**
   * Gets no argument, so the caller has to decide between liking and unliking. It isn't called
   * while loading is true.
   */
  toggleLike: () => void;
  /** Whether a like is in flight. */
  loading: boolean;
  /**
   * Passed on to LikesMenu instead of being called here, so it can't run before the menu is
   * opened. Its type is taken from the menu, so the two can't drift apart.
   */
  useLikesHook: ComponentProps<typeof LikesMenu>['useLikesHook'];
}

/** The like button of a post or comment, with the number of likes. The number opens the list of members. */
export function LikesWidget({
  id,
  totalLikes,
  likedByMe,
  toggleLike,
  loading,
  useLikesHook,
}: LikesWidgetProps) {
  // The anchor is also the open state: null means closed, and an element means that the menu is
  // open and belongs to it.
  const { anchorEl, openMenu, closeMenu } = useMenuAnchor();
  const { accentText } = useTheme().color;
  const likeText = useTranslate({ id: 'like' });
  // The number is passed to the translation so that the text can differ between one like and
  // several.
  const whoText = useTranslate({ id: 'smart_likes', extraProps: { smart_count: totalLikes } });
  // The heart is marked with aria-disabled instead of disabled, so it keeps the focus while a like
  // is in flight. Clicks still arrive in that state, which is why the handler checks loading
  // itself.
  return (
    <StyledContainer>
      <WidgetButton
        type="button"
        aria-label={likeText}
        title={likeText}
        aria-pressed={likedByMe}
        aria-disabled={loading}
        onClick={onFirstClick(() => !loading && toggleLike())}
      >
        <Glyph icon={likedByMe ? faHeart : faHeartOutline} color={accentText} />
      </WidgetButton>
      <WidgetButton
        type="button"
        aria-label={whoText}
        title={whoText}
        aria-haspopup="menu"
        aria-expanded={anchorEl !== null}
        onClick={openMenu}
      >
        {totalLikes}
        <Glyph icon={faChevronDown} />
      </WidgetButton>
      {anchorEl && <LikesMenu id={id} useLikesHook={useLikesHook} anchorEl={anchorEl} onClose={closeMenu} />}
    </StyledContainer>
  );
}
