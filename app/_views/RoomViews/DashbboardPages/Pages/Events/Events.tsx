/*
 * Shows the calendar of the room in the post list context, below buttons that bring the same
 * calendar into other apps. The buttons share one path to an .ics file, which they open as a
 * download, open as a webcal subscription or pass to a dialog. Which buttons appear depends on the
 * device.
 */
import { Button } from 'app/_components/FormElements';
import { ModalType, useModal } from 'app/_components/Modals';
import { getDevice } from 'app/_helpers/auth';
import { useDocumentTitle } from 'app/_helpers/hooks/useDocumentTitle';
import { getPhonePlatform } from 'app/_helpers/phonePlatform';
import { preloadable } from 'app/_helpers/preloadable';
import { toInteger } from 'app/_helpers/toInteger';
import { useRoomPostListContext } from 'app/_views/ListViews/Context/RoomPostListContext';
import { DashboardPageType } from 'app/_views/RoomViews/DashbboardPages/DashboardPageType';
import { Base } from 'app/_views/RoomViews/DashbboardPages/Pages/Base';
import { useAppSettings } from 'app/graphql/hooks/settings';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useTenantUrl } from 'app/graphql/hooks/settings/useTenantUrl';
import { openExternalLink } from 'app/native/openExternalLink';
import styled from 'app/theme/styled';
import { Suspense, useState } from 'react';

/**
 * The dynamic import lets the bundler put the calendar in a chunk of its own.
 */
const CalendarView = preloadable(() => import('app/_views/CalendarView'));

/** The room's calendar, with a link to subscribe to it in other calendar apps. */
export function Events() {
  // The id is text in the paths but a number for CalendarView. As the key, it makes React mount a
  // new calendar for another room instead of carrying over the old one's state.
  const { roomId, roomName, roomBanner } = useRoomPostListContext();
  useDocumentTitle(useTranslate({ id: 'calendar' }));
  return (
    <Base
      type={DashboardPageType.events}
      label={<Translate id="calendar" />}
      bannerIcon={roomBanner}
      variant="large"
    >
      <Suspense fallback={null}>
        <FeedButtons roomId={roomId} roomName={roomName} />
        <CalendarView key={roomId} roomId={toInteger(roomId)} />
      </Suspense>
    </Base>
  );
}

/**
 * The file and webcal buttons appear on desktops and on iOS; the Google Calendar button appears on
 * every device.
 */
function FeedButtons({ roomId, roomName }: { roomId: string; roomName: string }) {
  const { domain_name } = useAppSettings();
  const { openModal } = useModal();
  // The initializer runs on mount only, so the device is determined once and not on each render.
  const [isDesktop] = useState(() => getDevice() === 'DESKTOP');
  // For room 42 this is /loops/42/calendars.ics. Both addresses are built from it, so they point
  // to the same feed.
  const path = `/loops/${roomId}/calendars.ics`;
  // The https-style address for the download and the dialog; the webcal link needs its own scheme
  // and so starts from domain_name instead.
  const icsUrl = `${useTenantUrl()}${path}`;
  return (
    <StyledButtons>
      {(isDesktop || getPhonePlatform() === 'ios') && (
        <>
          <Button width="auto" text="Download .ics" onClick={() => openExternalLink(icsUrl)} />
          <Button
            width="auto"
            text={isDesktop ? 'Outlook/Apple Calendar' : 'Calendar'}
            onClick={() => openExternalLink(`webcal://${domain_name}${path}`)}
          />
        </>
      )}
      <Button
        width="auto"
        text="Google Calendar"
        onClick={() => openModal(ModalType.linkClipboard, {}, { icsUrl, roomName })}
      />
    </StyledButtons>
  );
}

/**
 * Wraps the buttons onto further lines where the screen is narrow.
 */
const StyledButtons = styled.div`
  display: flex;
  flex-wrap: wrap;
  justify-content: space-evenly;
  gap: 0.5rem;
  padding: 0.75rem 0.75rem 0;
`;
