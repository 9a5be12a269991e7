/*
 * Holds ticket figures and two loading flags. A fetch puts the figures back to their defaults and
 * turns `bodyLoader` on; the response then merges its figures and turns both flags off. `loading`
 * is true only until the first of these actions.
 */
import {
  FETCH_LOOP_TICKETING_DASHBOARD,
  RECEIVED_LOOP_TICKETING_DASHBOARD,
} from 'app/_actions/ticketingActions';
import { pick } from 'es-toolkit';
import { tableReducer } from './tableReducer';

type Counts = Record<string, number>;

interface Figures {
  room_id?: number;
  days_back: number;
  opened_tickets: number;
  closed_tickets?: number;
  avg_first_response: number;
  avg_ticket_close_time: number;
  open_ticket_count: number;
  ticket_status_map: Counts;
  ticket_urgency_map: Counts;
  total_tickets_per_folder: Counts;
  tickets_per_assignee: object[];
}

const initialState: Figures & { loading: boolean; bodyLoader: boolean } = {
  loading: true,
  bodyLoader: false,
  days_back: 7,
  opened_tickets: 0,
  avg_first_response: 0,
  avg_ticket_close_time: 0,
  open_ticket_count: 0,
  ticket_status_map: {},
  ticket_urgency_map: {},
  total_tickets_per_folder: {},
  tickets_per_assignee: [],
};

/** The help desk figures of one room. */
export default tableReducer<typeof initialState, Figures>(initialState, {
  // Starts from `initialState`, not from the old state, so the figures of the room shown before
  // can't remain while new ones load.
  [FETCH_LOOP_TICKETING_DASHBOARD]: () => ({ ...initialState, loading: false, bodyLoader: true }),
  // `pick` copies just the listed fields that the action has, so `type` stays out of the state and
  // a missing figure keeps its present value.
  [RECEIVED_LOOP_TICKETING_DASHBOARD]: (state, action) => ({
    ...state,
    ...pick(action, [
      'room_id',
      'days_back',
      'opened_tickets',
      'closed_tickets',
      'avg_first_response',
      'avg_ticket_close_time',
      'open_ticket_count',
      'ticket_status_map',
      'ticket_urgency_map',
      'total_tickets_per_folder',
      'tickets_per_assignee',
    ]),
    loading: false,
    bodyLoader: false,
  }),
});
