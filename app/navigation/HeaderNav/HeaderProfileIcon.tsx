/*
 * Shows the member's avatar and a caret in one button, and attaches the account menu to it. The
 * anchor element from useMenuAnchor is the single source for the open state: the menu, the
 * button's aria-expanded and through that the caret's direction all follow from whether it is
 * null. Until the user has loaded, a plain icon without a click handler takes the button's place.
 */
import { css } from '@emotion/react';
import { faCaretDown } from '@fortawesome/free-solid-svg-icons/faCaretDown';
import { faCircleUser } from '@fortawesome/free-solid-svg-icons/faCircleUser';
import { useMenuAnchor } from 'app/_components/Buttons/useMenuAnchor';
import { UserAvatar } from 'app/_components/elements/UserAvatar';
import { Glyph } from 'app/_components/Icon/Glyph';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper';
import { preloadable } from 'app/_helpers/preloadable';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { DeferredPart } from 'app/navigation/DeferredPart';
import { innerFocusRing } from 'app/theme/focusRing';
import { hoverOnly } from 'app/theme/hoverOnly';
import styled from 'app/theme/styled';
import { StyledIcon } from './styledComponents';

/**
 * The dynamic import keeps the menu's code, with all its items and mutations, out of the code that
 * the header needs for its first render.
 */
const ProfileMenu = preloadable(() => import('./ProfileMenu'));

/** The member's avatar, which opens the account menu. */
export function HeaderProfileIcon() {
  const { data: user, error } = useUser();
  const { anchorEl, openMenu, closeMenu } = useMenuAnchor();
  const label = useTranslate({ id: 'my_account' });

  // Checked before the user, so that after a failed query nothing is shown, even if data is
  // present.
  if (error) return null;
  if (!user) return <StyledIcon icon={faCircleUser} />;
  return (
    <>
      <ShowHideWrapper id="header-profile-icon">
        <StyledProfileButton
          type="button"
          aria-label={label}
          aria-haspopup="menu"
          aria-expanded={anchorEl !== null}
          onClick={openMenu}
        >
          <UserAvatar user={user} size={30} />
          <StyledCaret icon={faCaretDown} />
        </StyledProfileButton>
      </ShowHideWrapper>
      <DeferredPart isOpen={anchorEl !== null}>
        <ProfileMenu anchorEl={anchorEl} onClose={closeMenu} />
      </DeferredPart>
    </>
  );
}

const StyledProfileButton = styled.button`
  display: flex;
  align-items: center;
  gap: 0.375rem;
  height: 2.5rem;
  padding: 0 0.375rem;
  border: none;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.primary};
  color: ${({ theme }) => theme.color.primaryText};
  cursor: pointer;
  ${innerFocusRing}
  ${hoverOnly(css`
    &:hover {
      filter: brightness(1.1);
    }
  `)}
`;

/**
 * The caret turns by the button's aria-expanded and needs no prop. The selector matches direct
 * children only, so an element between the button and the caret would stop the turning.
 */
const StyledCaret = styled(Glyph)`
  font-size: 0.7rem;
  transition: transform 0.1s;
  [aria-expanded='true'] > & {
    transform: rotate(180deg);
  }
`;
