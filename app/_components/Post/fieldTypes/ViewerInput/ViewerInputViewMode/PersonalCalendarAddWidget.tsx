/*
 * Lists a link for each calendar service. The links share one address for the post and differ only
 * in the `cal` parameter. A click is handed to `openExternalLink` instead of being followed by the
 * browser.
 */
import { faCalendarPlus } from '@fortawesome/free-regular-svg-icons/faCalendarPlus';
import { Container } from 'app/_components/FormElements';
import { Glyph } from 'app/_components/Icon/Glyph';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useTenantUrl } from 'app/graphql/hooks/settings/useTenantUrl';
import { openExternalLink } from 'app/native/openExternalLink';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T5, T6 } from 'app/theme/typography';
import { type MouseEvent, memo } from 'react';

/**
 * The keys are sent in the URL and the values are shown, in this order.
 */
const CALENDARS = { google: 'Google', outlook: 'Outlook', ical: 'iCal', yahoo: 'Yahoo' };

/** Links that add the event to the member's own calendar. */
export const PersonalCalendarAddWidget = memo(function PersonalCalendarAddWidget({
  postId,
}: {
  /**
   * A plain number, so `memo` can skip rendering while the parent updates for the same post.
   */
  postId: number;
}) {
  const eventsUrl = `${useTenantUrl()}/ics_for_post/${postId}/events.json`;
  return (
    <Container padded>
      <StyledHeading>
        <Glyph icon={faCalendarPlus} />
        <T5>
          <Translate id="add_to_my_calendar" />
        </T5>
      </StyledHeading>
      <StyledLinks>
        {Object.entries(CALENDARS).map(([key, label]) => {
          // For post 42, the first link ends in `/ics_for_post/42/events.json?cal=google`.
          const url = `${eventsUrl}?cal=${key}`;
          const open = (event: MouseEvent) => {
            // Without this, the browser would follow the `href` as well. The `href` is still
            // needed to make it a real link that can be focused and copied.
            event.preventDefault();
            openExternalLink(url);
          };
          return (
            <li key={key}>
              <StyledLink href={url} onClick={open}>
                <T6>{label}</T6>
              </StyledLink>
            </li>
          );
        })}
      </StyledLinks>
    </Container>
  );
});

const StyledHeading = styled.div`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  color: ${({ theme }) => theme.color.neutral[600]};
`;

/**
 * The separators are drawn before each item except the first, so the list holds nothing but links.
 */
const StyledLinks = styled.ul`
  display: flex;
  flex-wrap: wrap;
  margin: 0.25rem 0 0;
  padding: 0;
  list-style: none;
  li + li::before {
    content: '|';
    margin: 0 0.5rem;
    color: ${({ theme }) => theme.color.neutral[300]};
  }
`;

const StyledLink = styled.a`
  color: ${({ theme }) => theme.color.accentText};
  text-decoration: none;
  ${focusRing}
`;
