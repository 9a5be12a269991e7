/*
 * Wraps the general response view with what events need: calendar links for attendees, the number
 * of seats left, and a lock shortly before the start. A few flags are derived from the saved value
 * and the post, and they decide what is rendered. A full event hides the answers, a past one
 * passes a message to the inner view, and a locked one disables the answers below a clickable
 * layer.
 */
import { LabelField } from 'app/_components/FormElements';
import { ModalType, useModal } from 'app/_components/Modals';
import type { EventDatetimeValue } from 'app/_components/Post/fieldTypes/EventDatetime/EventDatetimeValue';
import { savedValueOf } from 'app/_components/Post/PostContext/savedValueOf';
import type { SavedPost } from 'app/_components/Post/PostContext/types';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { ATTENDING } from 'app/graphql/hooks/posts/mutations/useSetViewerInput';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { useMemo } from 'react';
import { PersonalCalendarAddWidget } from './PersonalCalendarAddWidget';
import { ViewerInputViewMode, type ViewerInputViewModeProps } from './ViewerInputViewMode';

const secondsIn24Hours = 86_400;

/**
 * The member's response to an event. A notice replaces it if the event is full or over, and it is disabled when it is
 * too late to cancel.
 */
export function EventsViewerInputViewMode(props: Omit<ViewerInputViewModeProps, 'overrideMessage'>) {
  const { savedValue, options, postId } = props;
  const { saved } = usePostContextState();
  const { openModal } = useModal();
  const lockoutWarning = useTranslate({ id: 'event_lockout_warning' });
  // Without a response, the default option counts as the answer, also for the calendar links and
  // the lock.
  const { max_responses, total_attending = 0, viewer_input = options.defaultValue } = savedValue;
  const isAttending = viewer_input === ATTENDING;
  const isClosed = (saved?.typeSpecificProps as { status?: string } | null)?.status === 'Past event';
  // A cleared limit is an empty string, which `Number` would turn into 0, so the event would seem
  // full.
  const isLimited = max_responses !== undefined && max_responses !== null && max_responses !== '';
  // Attendees already have a seat, so they get no count and can still change their answer when the
  // event is full. With a limit of '20' and 18 attending, 2 seats are left.
  const seatsLeft =
    isLimited && !isAttending && !isClosed ? Number(max_responses) - total_attending : undefined;
  // The count can fall below zero, for example if the limit is lowered to 15 when 18 attend.
  const isFull = seatsLeft !== undefined && seatsLeft <= 0;
  // The clock is read when the attendance or the post changes, not in each render.
  const isLocked = useMemo(() => isAttending && isAboutToBegin(saved), [isAttending, saved]);
  return (
    <>
      {isAttending && <PersonalCalendarAddWidget postId={postId} />}
      {seatsLeft !== undefined && (
        <LabelField
          label={
            isFull ? (
              <Translate id="event_capacity_warning" />
            ) : (
              `${seatsLeft} ${seatsLeft === 1 ? 'seat' : 'seats'} remaining`
            )
          }
        />
      )}
      {!isFull && (
        <StyledFrame>
          <StyledAnswers disabled={isLocked}>
            <ViewerInputViewMode
              {...props}
              overrideMessage={isClosed && <Translate id="event_closed_warning" />}
            />
          </StyledAnswers>
          {isLocked && (
            <StyledLayer
              type="button"
              aria-label={lockoutWarning}
              onClick={() => openModal(ModalType.information, {}, { paragraphs: [lockoutWarning] })}
            />
          )}
        </StyledFrame>
      )}
    </>
  );
}

/** Some events don't let attendees cancel during the last 24 hours. */
function isAboutToBegin(saved?: SavedPost | null) {
  // Times are in seconds, so the clock's milliseconds are divided. An event that starts in 7,200
  // seconds is locked if it has a lockout, but one that starts in exactly 86,400 isn't. A missing
  // start time counts as 0 and gives a negative rest, so it never locks.
  const times = savedValueOf(saved, 'event_datetime') as Partial<EventDatetimeValue> | null;
  const secondsLeft = (times?.start_datetime ?? 0) - Math.floor(Date.now() / 1000);
  return Boolean(times?.lockout) && secondsLeft > 0 && secondsLeft < secondsIn24Hours;
}

const StyledFrame = styled.div`
  position: relative;
`;

/** A disabled fieldset also disables keyboard access. */
const StyledAnswers = styled.fieldset`
  min-width: 0;
  margin: 0;
  padding: 0;
  border: none;
`;

/**
 * Lies over the disabled answers and takes the clicks that they would ignore, to explain the lock.
 * It has to stay outside the fieldset, which would disable it too.
 */
const StyledLayer = styled.button`
  position: absolute;
  inset: -0.25rem -0.25rem auto;
  z-index: 1;
  height: 6rem;
  padding: 0;
  border: none;
  border-radius: 0.375rem;
  background: color-mix(in srgb, ${({ theme }) => theme.color.neutral[600]} 20%, transparent);
  cursor: pointer;
  ${focusRing}
`;
