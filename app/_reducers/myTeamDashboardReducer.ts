/*
 * Holds the progress of a group of learners, with details added for single learners and lessons.
 * The info action replaces all of `training`; the later responses merge into the maps inside it.
 * Details must therefore come after the info action, which drops those that arrived earlier.
 */
import {
  DIRECT_REPORTS_COURSES_INFO,
  DIRECT_REPORTS_INFO,
  DIRECT_REPORTS_LESSONS_INFO,
  FETCHING_DIRECT_REPORTS,
  FILTER_DIRECT_REPORTS,
  UPDATE_DIRECT_REPORTS_INFO,
} from 'app/_actions/myTeamDashboardActions';
import { tableReducer } from './tableReducer';

interface TeamTraining {
  progress_per_learner?: Record<string, object>;
  /** Keyed by the learner's user id. */
  progress_per_course?: Record<string, unknown>;
  /** Keyed by lesson and room, such as "12-5". */
  lesson_completion?: Record<string, unknown>;
  total_learners_in_list?: number;
}

const initialState = {
  loading: false,
  training: {} as TeamTraining,
  bodyLoader: false,
  scrollPosition: null as number | null,
};

interface TeamFields {
  id: string;
  /** The response for a single learner or lesson has no key. */
  training: TeamTraining & { user_id: number };
  position: number;
}

/** The training progress of the member's direct reports. */
export default tableReducer<typeof initialState, TeamFields>(initialState, {
  [FETCHING_DIRECT_REPORTS]: () => ({ ...initialState, loading: true }),
  // Starting from `initialState` also turns both loaders off and clears the scroll position.
  [DIRECT_REPORTS_INFO]: (_, { training }) => ({ ...initialState, training }),
  [FILTER_DIRECT_REPORTS]: (state) => ({ ...state, loading: false, bodyLoader: true }),
  // Stores the courses of one learner under the user id: for id 7, entry "7" is set and the other
  // entries stay. The map may not exist yet; spreading undefined adds nothing.
  [DIRECT_REPORTS_COURSES_INFO]: (state, { training: { user_id, progress_per_course } }) => ({
    ...state,
    training: {
      ...state.training,
      progress_per_course: { ...state.training.progress_per_course, [user_id]: progress_per_course },
    },
    loading: false,
    bodyLoader: false,
  }),
  // Merges in the same way, but the key is the action's `id`. Loading the same lesson again
  // replaces its entry.
  [DIRECT_REPORTS_LESSONS_INFO]: (state, { id, training: { lesson_completion } }) => ({
    ...state,
    training: {
      ...state.training,
      lesson_completion: { ...state.training.lesson_completion, [id]: lesson_completion },
    },
    loading: false,
    bodyLoader: false,
  }),
  // Adds learners by key. A learner who is already present gets the new entry, and the loading
  // flags don't change.
  [UPDATE_DIRECT_REPORTS_INFO]: (state, { training: { progress_per_learner }, position }) => ({
    ...state,
    training: {
      ...state.training,
      progress_per_learner: { ...state.training.progress_per_learner, ...progress_per_learner },
    },
    scrollPosition: position,
  }),
});
