/*
 * Shows events as a month, week, day or list, with toggles to switch between them. The selected
 * day lives here and is shared by all views; it also goes to the hook that loads the events, so
 * turning a page can bring in more of them. Clicking a day opens the day view, and clicking an
 * event opens its post.
 */
import { Loader } from 'app/_components/elements';
import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { useOpenPostModal } from 'app/_components/Modals/hooks';
import { ToggleContextProvider, ToggleHeader } from 'app/_components/Toggles';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useCalendarDefaultViewPlugin } from 'app/plugins/CalendarDefaultView';
import { CalendarViewType } from 'app/plugins/CalendarDefaultView/types';
import styled from 'app/theme/styled';
import { useCallback, useState } from 'react';
import { CalendarLegend } from './CalendarLegend';
import { CalViewIndex, calendarViewMap } from './calendarViewMap';
import { EventCalendar } from './EventCalendar/EventCalendar';
import { useCalendarMonths } from './useCalendarMonths';

/**
 * The order of the toggles. Each value also serves as the translation id of its label.
 */
const VIEWS = [CalendarViewType.month, CalendarViewType.week, CalendarViewType.day, CalendarViewType.list];

/** The events of all rooms, or of one room. Remount it to switch rooms. */
export function CalendarView({ roomId }: { roomId?: number }) {
  const { defaultView } = useCalendarDefaultViewPlugin({ roomId });
  // Plug-ins may load after the page, but their default must not override the view that the member has chosen.
  const [chosenView, setChosenView] = useState<CalendarViewType>();
  // Stays on the plug-in's default, even if that changes, until the member clicks a toggle or a
  // day.
  const view = chosenView ?? defaultView;
  const [day, setDay] = useState(() => new Date());
  const { allEvents, eventRooms, isLoading, error, retry } = useCalendarMonths({ roomId, day });
  const { openPostModal } = useOpenPostModal();
  const openEvent = useCallback(({ id }: { id: number }) => openPostModal({ postId: id }), [openPostModal]);
  // Both updates are batched into one render, so the day view doesn't appear with the previous
  // date first.
  const openDay = useCallback((date: Date) => {
    setDay(date);
    setChosenView(CalendarViewType.day);
  }, []);
  const isMonth = view === CalendarViewType.month;
  // Decides how loading is shown: a large loader while there are no events yet, or a small notice
  // once some are on the page.
  const isEmpty = allEvents.length === 0;
  // The legend is placed below the month view but above the others. Changing the view gives the
  // calendar a new key, which remounts it and drops its internal state, while the day survives
  // because it is kept here. The calendar is told that the events are known only when loading has
  // ended without an error, so an empty list can be told apart from one that hasn't arrived.
  return (
    <StyledPage>
      {isLoading && isEmpty && <Loader size={80} />}
      <StyledColumn>
        <ToggleContextProvider defaultSelected={CalViewIndex[view]}>
          <ToggleHeader
            toggles={VIEWS.map((id) => ({
              id,
              label: <Translate id={id} />,
              onClick: () => setChosenView(id),
            }))}
            variant="fullWidth"
            textColor="primary"
          />
        </ToggleContextProvider>
        {!isMonth && <CalendarLegend eventRooms={eventRooms} />}
        {error && <FailedLoad error={error} onRetry={retry} />}
        <EventCalendar
          key={view}
          view={calendarViewMap[view]}
          day={day}
          events={allEvents}
          isKnown={!isLoading && !error}
          onPageChange={setDay}
          onDayClick={openDay}
          onEventClick={openEvent}
        />
        {isMonth && <CalendarLegend eventRooms={eventRooms} />}
        {isLoading && !isEmpty && (
          <StyledNotice>
            <Loader isRelative noPadding size={40} text={<Translate id="loading_more_events" />} />
          </StyledNotice>
        )}
      </StyledColumn>
    </StyledPage>
  );
}

/**
 * This element scrolls when the column's minimum height doesn't fit into the window.
 */
const StyledPage = styled.div`
  position: relative;
  box-sizing: border-box;
  height: 100%;
  padding: 0.75rem;
  overflow-y: auto;
`;

// Positioned above the page, which would otherwise change its height twice.
const StyledNotice = styled.div`
  position: absolute;
  right: 0;
  bottom: 1rem;
  left: 0;
  width: fit-content;
  margin: 0 auto;
  padding: 0.25rem 0.75rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.medium};
`;

/**
 * The relative position makes the column the anchor of the loading notice, which is centered near
 * its lower edge. The column fills the page's height but doesn't shrink below 36rem, so the
 * calendar keeps enough room in a low window.
 */
const StyledColumn = styled.div`
  position: relative;
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  max-width: 50rem;
  height: 100%;
  min-height: 36rem;
  margin: 0 auto;
`;
