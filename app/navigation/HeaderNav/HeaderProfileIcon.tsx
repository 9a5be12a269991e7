import { css } from '@emotion/react';
import { faCaretDown } from '@fortawesome/free-solid-svg-icons/faCaretDown';
import { faCircleUser } from '@fortawesome/free-solid-svg-icons/faCircleUser';
import { DropDownMenu } from 'app/_components/Buttons/DropDownMenu';
import { useMenuAnchor } from 'app/_components/Buttons/useMenuAnchor';
import { UserAvatar } from 'app/_components/elements/UserAvatar';
import { Glyph } from 'app/_components/Icon/Glyph';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper';
import { SavingToast } from 'app/_components/ToastNotifications/SavingToast';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { innerFocusRing } from 'app/theme/focusRing';
import { hoverOnly } from 'app/theme/hoverOnly';
import styled from 'app/theme/styled';
import { useEffect } from 'react';
import { StyledIcon } from './styledComponents';
import { useHeaderProfileItems } from './useHeaderProfileItems';

/** The member's picture with the menu of their account. */
export function HeaderProfileIcon() {
  const { data: user, error } = useUser();
  const { items, reloading, error: switchError } = useHeaderProfileItems();
  const { anchorEl, openMenu, closeMenu } = useMenuAnchor();
  const { enqueueError } = useErrorSnackbar();
  const label = useTranslate({ id: 'my_account' });
  const reloadMessage = useTranslate({ id: 'reload_loader' });

  useEffect(() => {
    if (switchError) enqueueError((switchError as Error).message);
  }, [switchError, enqueueError]);

  if (error) return null;
  if (!user) return <StyledIcon icon={faCircleUser} />;
  return (
    <>
      {reloading && <SavingToast message={reloadMessage} />}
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
      {anchorEl && <DropDownMenu anchorEl={anchorEl} items={items} onClose={closeMenu} />}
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

const StyledCaret = styled(Glyph)`
  font-size: 0.7rem;
  transition: transform 0.1s;
  [aria-expanded='true'] > & {
    transform: rotate(180deg);
  }
`;
