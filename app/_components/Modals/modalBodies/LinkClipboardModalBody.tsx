/*
 * Explains in a few steps how to add a room's calendar feed to Google Calendar, and ends with the
 * feed's URL in an address box. The only interaction handled here is the link to Google's
 * instructions, which opens outside the app.
 */
import { Label } from 'app/_components/FormElements';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { openExternalLink } from 'app/native/openExternalLink';
import styled from 'app/theme/styled';
import { T4 } from 'app/theme/typography';
import type { MouseEvent } from 'react';
import { AddressBox } from './AddressBox';

/**
 * Serves as both the link's `href` and the target of the click handler, so the two stay the same.
 */
const INSTRUCTIONS = 'https://support.google.com/calendar/answer/37100';

interface LinkClipboardProps {
  /** The URL of the room's calendar feed. */
  icsUrl: string;
  roomName: string;
}

/** Instructions for adding a room's events to an external calendar. */
export default function LinkClipboardModalBody({ icsUrl, roomName }: LinkClipboardProps) {
  // The default action is cancelled because the browser would otherwise follow the `href` as well,
  // in addition to `openExternalLink`.
  const readInstructions = (event: MouseEvent) => {
    event.preventDefault();
    openExternalLink(INSTRUCTIONS);
  };
  return (
    <StyledBody>
      <T4 as="h2">
        <Translate id="sync_room_name_to_google_calendar" extraProps={{ loopName: roomName }} />
      </T4>
      <Label>
        <Translate id="please" />{' '}
        <StyledLink href={INSTRUCTIONS} onClick={readInstructions}>
          <Translate id="click_here" />
        </StyledLink>{' '}
        <Translate id="to_read_googles_instructions" />
      </Label>
      <Label>
        <Translate id="follow_google_calendar_instructions" />
      </Label>
      <Label>
        <Translate id="google_calendar_access_url" />
      </Label>
      <AddressBox address={icsUrl} />
    </StyledBody>
  );
}

/**
 * The limit leaves 4rem of the window's width free, and long room names wrap at any character if
 * they have to.
 */
const StyledBody = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  max-width: calc(100vw - 4rem);
  color: ${({ theme }) => theme.color.neutral[600]};
  h2 {
    margin: 0 0.25rem;
    overflow-wrap: anywhere;
  }
`;

const StyledLink = styled.a`
  color: ${({ theme }) => theme.color.linkText};
`;
