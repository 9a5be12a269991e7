/*
 * Lays out one member's profile: a cover with the picture, name and action buttons, then a column
 * with the profile form and, outside edit mode, further actions and lists. The mode comes from the
 * profile context, so the save button deep inside the form can switch this layout without a
 * callback from here. The cover's ref and the mode of the previous render work together to scroll
 * back up when editing ends.
 */
import { css } from '@emotion/react';
import { faChevronRight } from '@fortawesome/free-solid-svg-icons/faChevronRight';
import { UserAvatar } from 'app/_components/elements';
import { Button } from 'app/_components/FormElements';
import { ModeType, useProfileContext } from 'app/_components/Profile/ProfileContext';
import { SettingsColumn } from 'app/_components/Profile/SettingsColumn';
import { TopLabel } from 'app/_components/Profile/TopLabel';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper';
import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { usePrevious } from 'app/_helpers/hooks/usePrevious';
import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import { bringIntoView } from 'app/_helpers/scrollPane';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import type { MemberProfile } from 'app/graphql/hooks/user/query/useMemberProfile';
import styled from 'app/theme/styled';
import { T4 } from 'app/theme/typography';
import { useLayoutEffect, useRef } from 'react';
import { useNavigate } from 'react-router';
import { DownloadReportButton } from './DownloadReportButton';
import { EditButton } from './EditButton';
import { EditImagesButtons } from './EditImagesButtons';
import { ProfileFormContents } from './ProfileFormContents';
import { ProfileLists } from './ProfileLists';
import { ProfileSubscribeButton } from './ProfileSubscribeButton';
import { SendMessageButton } from './SendMessageButton';
import { valueOf } from './valueOf';

/** A member's name, contact details and profile fields, with the form to edit them. */
export function ProfileDetails({ user }: { user: MemberProfile }) {
  const { mode, allowEdit } = useProfileContext();
  const { isMobile } = useMobileDesktopMedia();
  const navigate = useNavigate();
  const isEdited = mode === ModeType.edit;
  const cover = useRef<HTMLDivElement>(null);
  // Compared with isEdited in the effect below: only true followed by false, the change out of
  // edit mode, causes a scroll. Opening the profile in view mode or starting to edit doesn't.
  const wasEdited = usePrevious(isEdited);
  // Scrolls up after saving, since the button is at the end of a long form.
  useLayoutEffect(() => {
    // A layout effect runs before the browser paints, so the shorter page is never seen at the
    // form's old scroll position. The jump is instant for the same reason.
    if (wasEdited && !isEdited && cover.current)
      bringIntoView(cover.current, { toTop: true, isInstant: true });
  }, [wasEdited, isEdited]);
  // Read by field name from the custom fields. A form without this field gives undefined, and then
  // the parentheses after the name are left out.
  const jobTitle = valueOf(user, 'job_title');
  // For user 42, the search opens with adv_members set to 42. The void operator drops the result
  // of navigate, which may be a promise that nothing here waits for.
  const openPosts = () =>
    void navigate(pathTo(routes.search, {}, { adv_sort_relevance: 1, adv_members: user.id }));
  // JSON.stringify puts the background URL in double quotes and escapes quotes and backslashes, so
  // that a parenthesis or space in it doesn't end url() early. Sending a message and subscribing
  // are offered neither while editing nor for a disabled member, whereas the edit button's wrapper
  // is rendered in both cases.
  return (
    <>
      {isEdited && <TopLabel label={<Translate id="profile" />} />}
      <StyledCover
        ref={cover}
        style={
          user.backgroundUrl ? { backgroundImage: `url(${JSON.stringify(user.backgroundUrl)})` } : undefined
        }
      >
        {user.disabled && (
          <StyledBanner>
            <Translate id="user_currently_disabled" />
          </StyledBanner>
        )}
        <StyledColumn>
          <StyledButtons>
            <ShowHideWrapper id="profile-edit-button">
              <EditButton />
            </ShowHideWrapper>
            {!isEdited && !user.disabled && (
              <>
                <ShowHideWrapper id="profile-send-private-message">
                  <SendMessageButton user={user} />
                </ShowHideWrapper>
                <ProfileSubscribeButton user={user} />
              </>
            )}
          </StyledButtons>
          <StyledMember>
            <StyledPicture>
              <UserAvatar user={user} size={80} />
            </StyledPicture>
            {/* For editors, the name above the tabs is the heading already. */}
            <StyledName as={allowEdit ? 'span' : 'h1'}>
              {user.displayName}
              {jobTitle ? `\u00a0 \u00a0(${jobTitle})` : null}
            </StyledName>
          </StyledMember>
        </StyledColumn>
      </StyledCover>
      <SettingsColumn>
        {isEdited && <EditImagesButtons userId={user.id} />}
        <ProfileFormContents user={user} />
        {!isEdited && (
          <>
            <Button
              tertiary
              withBorder
              padded
              text={
                <Translate id="view_all_posts_and_comments" extraProps={{ displayName: user.displayName }} />
              }
              rightIcon={faChevronRight}
              onClick={openPosts}
            />
            {!isMobile && <DownloadReportButton userId={user.id} />}
            <ProfileLists userId={user.id} />
          </>
        )}
      </SettingsColumn>
    </>
  );
}

/**
 * The shorthand sets color, position and size. The inline style of the component replaces just the
 * image, so a member's picture is still centered and fills the cover, and the neutral color shows
 * without one. The relative position anchors the banner.
 */
const StyledCover = styled.div`
  position: relative;
  display: flex;
  justify-content: center;
  height: 7.875rem;
  margin-bottom: 1rem;
  background: ${({ theme }) => theme.color.neutral[300]} center / cover;
`;

/**
 * Taken out of the flow and pinned to the top edge, so that it doesn't push the buttons and the
 * name down in a cover of fixed height.
 */
const StyledBanner = styled(T4)`
  position: absolute;
  inset: 0 0 auto;
  padding: 0.25rem 0.5rem;
  text-align: center;
  ${({ theme }) => css`
    background: ${theme.color.primary};
    color: ${theme.color.primaryText};
  `}
`;

/**
 * As wide as the content of SettingsColumn: 26rem less 0.5rem of padding on either side is 25rem.
 * Being positioned and later in the document, it is painted over the banner, so the buttons stay
 * usable where the two overlap.
 */
const StyledColumn = styled.div`
  position: relative;
  display: flex;
  flex-direction: column;
  justify-content: space-between;
  box-sizing: border-box;
  width: 25rem;
  max-width: 100%;
  padding: 0.5rem;
`;

const StyledButtons = styled.div`
  display: flex;
  justify-content: flex-end;
  gap: 0.5rem;
`;

const StyledMember = styled.div`
  display: flex;
  align-items: flex-end;
  gap: 0.5rem;
`;

/**
 * Hangs 1rem below its row. The column has 0.5rem of padding at the bottom, so the circle reaches
 * 0.5rem past the cover, into the cover's 1rem margin.
 */
const StyledPicture = styled.div`
  margin-bottom: -1rem;
  border: 0.25rem solid ${({ theme }) => theme.color.white};
  border-radius: 50%;
  background: ${({ theme }) => theme.color.white};
`;

/**
 * A flex item isn't normally narrower than its longest word. With min-width 0 it can shrink, and
 * overflow-wrap then breaks a long name. The zero margin cancels the browser's default for h1.
 */
const StyledName = styled(T4)`
  min-width: 0;
  margin: 0;
  padding: 0.125rem 0.5rem;
  border-radius: 0.375rem;
  overflow-wrap: anywhere;
  ${({ theme }) => css`
    background: ${theme.color.white};
    color: ${theme.color.neutral[600]};
  `}
`;
