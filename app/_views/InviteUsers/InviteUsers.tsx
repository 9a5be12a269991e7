/*
 * Lays out the invitation drawer as a header, a scrolling body and a footer with the send button.
 * The provider encloses all three, so the fields in the body and the button work on the same
 * people, rooms and groups. The button also gets a ref to the body, which gives it access to the
 * fields' elements.
 */
import { css } from '@emotion/react';
import { faUserPlus } from '@fortawesome/free-solid-svg-icons/faUserPlus';
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { Icon } from 'app/_components/Icon';
import { keepToastsAbove } from 'app/_components/ToastNotifications/keepToastsAbove';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T3 } from 'app/theme/typography';
import { useRef } from 'react';
import { InviteUsersContextProvider } from './InviteUsersContext';
import { ManageInviteUsers } from './ManageInviteUsers';
import { ManageUserGroupsAndRooms } from './ManageUserGroupsAndRooms';
import { SendInvitesButton } from './SendInvitesButton';

/** The drawer in which members invite people. */
export function InviteUsers() {
  const fields = useRef<HTMLDivElement>(null);
  return (
    <ErrorBoundary>
      <InviteUsersContextProvider>
        <StyledHeader>
          <Icon icon={faUserPlus} />
          <StyledTitle as="h2">
            <Translate id="invite" />
          </StyledTitle>
        </StyledHeader>
        <StyledBody ref={fields}>
          <ManageInviteUsers />
          <ManageUserGroupsAndRooms />
        </StyledBody>
        <StyledFooter ref={keepToastsAbove}>
          <SendInvitesButton fields={fields} />
        </StyledFooter>
      </InviteUsersContextProvider>
    </ErrorBoundary>
  );
}

/**
 * Header and footer are each 3.5rem high, padding included. The body's height relies on this.
 */
const bar = css`
  display: flex;
  align-items: center;
  box-sizing: border-box;
  height: 3.5rem;
  padding: 0.5rem;
`;

const StyledHeader = styled.header`
  ${bar}
`;

const StyledTitle = styled(T3)`
  margin: 0;
`;

/**
 * Subtracts both bars, 2 × 3.5rem = 7rem, so that only the body scrolls and the footer stays in
 * view. Change it together with the bars' height.
 */
const StyledBody = styled.div`
  box-sizing: border-box;
  height: calc(100% - 7rem);
  padding: 0.5rem;
  overflow-y: auto;
`;

const StyledFooter = styled.footer`
  ${bar}
`;
