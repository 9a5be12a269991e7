/*
 * Tracks a list of learners that grows page by page, with totals for the room. The info action
 * replaces the list, and each update appends a page to it. `bodyLoader` covers a filter change and
 * `fetchingMore` the next page, so the learners already loaded can stay in the state during both.
 */
import {
  FETCH_MORE_LOOP_TRAINING_DASHBOARD,
  FILTER_LOOP_TRAINING_DASHBOARD,
  LOOP_TRAINING_DASHBOARD_INFO,
  START_LOOP_TRAINING_DASHBOARD,
  UPDATE_LOOP_TRAINING_DASHBOARD,
} from 'app/_actions/loopTrainingDashboardActions';
import { pick, uniqBy } from 'es-toolkit';
import { tableReducer } from './tableReducer';

interface Progress {
  progress_per_learner: { user_id: number }[];
  /**
   * False until the info of a room has arrived.
   */
  loopId: number | false;
  /** The offset of the next page. */
  offset: number;
  done: boolean;
  total_lessons?: number;
  total_learners?: number;
  total_learners_completed?: number;
  total_percent_progress?: number;
}

interface RoomTrainingState extends Progress {
  loading: boolean;
  bodyLoader: boolean;
  fetchingMore: boolean;
  scrollPosition: number | null;
}

const initialState: RoomTrainingState = {
  loading: true,
  bodyLoader: false,
  progress_per_learner: [],
  loopId: false,
  scrollPosition: null,
  fetchingMore: false,
  offset: 0,
  done: false,
};

/** The learners' progress in one room. */
export default tableReducer<RoomTrainingState, Progress & { position: number }>(initialState, {
  [START_LOOP_TRAINING_DASHBOARD]: () => initialState,
  // The old learners remain until the info action replaces them.
  [FILTER_LOOP_TRAINING_DASHBOARD]: (state) => ({
    ...state,
    loading: false,
    bodyLoader: true,
    scrollPosition: null,
  }),
  // Totals that the action lacks keep their old values, because `pick` skips missing fields.
  [LOOP_TRAINING_DASHBOARD_INFO]: (state, action) => ({
    ...state,
    ...pick(action, [
      'loopId',
      'progress_per_learner',
      'total_lessons',
      'total_learners',
      'total_learners_completed',
      'total_percent_progress',
      'offset',
      'done',
    ]),
    loading: false,
    bodyLoader: false,
  }),
  [FETCH_MORE_LOOP_TRAINING_DASHBOARD]: (state) => ({ ...state, fetchingMore: true }),
  // Pages can overlap. `uniqBy` keeps the first entry for a user id, so ids 1 and 2 plus a page
  // with 2 and 3 give 1, 2, 3, with the old entry for 2. A missing `done` counts as false.
  [UPDATE_LOOP_TRAINING_DASHBOARD]: (state, { progress_per_learner, position, offset, done }) => ({
    ...state,
    progress_per_learner: uniqBy(
      [...state.progress_per_learner, ...progress_per_learner],
      ({ user_id }) => user_id,
    ),
    scrollPosition: position,
    offset,
    fetchingMore: false,
    done: Boolean(done),
  }),
});
