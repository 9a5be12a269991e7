/*
 * Holds a member's courses, their totals and the courses that can be joined. A full load sets
 * courses and totals, a filter replaces the courses alone, and a new page is merged into the
 * courses already there. A failed load discards them all and keeps just the error.
 */
import {
  FETCHING_ERROR_MY_TRAINING,
  FETCHING_MY_TRAINING,
  FETCHING_SUCCESS_MY_TRAINING,
  FETCHING_SUCCESS_NEW_PAGE_MY_TRAINING,
  FILTER_MY_TRAINING,
  FILTER_SUCCESS_MY_TRAINING,
  LOADING_NEW_PAGE_MY_TRAINING,
  RETRIEVED_JOINABLE_LOOPS,
} from 'app/_actions/myTrainingActions';
import { clone, pick } from 'es-toolkit';
import { tableReducer } from './tableReducer';

const initialState = {
  loading: true,
  bodyLoading: false,
  scrollPosition: null as number | null,
  error: false as string | false,
  courses: [] as object[],
  joinable_courses: [] as object[],
  total_courses: 0,
  total_courses_complete: 0,
  total_lessons: 0,
  total_percent_progress: 0,
};

type MyTrainingState = typeof initialState;
/**
 * Actions mostly use the state's own field names, so `pick` can copy them directly. `position` and
 * `loops` are stored under other names.
 */
type MyTrainingFields = MyTrainingState & { position: number; loops: object[] };

/** The member's own courses. */
export default tableReducer<MyTrainingState, MyTrainingFields>(initialState, {
  [FETCHING_MY_TRAINING]: (state) => ({ ...state, loading: true, scrollPosition: null }),
  [FILTER_MY_TRAINING]: (state) => ({ ...state, bodyLoading: true, scrollPosition: null }),
  // A total that is missing from the action keeps its former value, and `joinable_courses` isn't
  // touched.
  [FETCHING_SUCCESS_MY_TRAINING]: (state, action) => ({
    ...state,
    ...pick(action, [
      'courses',
      'total_courses',
      'total_courses_complete',
      'total_lessons',
      'total_percent_progress',
    ]),
    loading: false,
  }),
  // The totals stay as the last full load gave them.
  [FILTER_SUCCESS_MY_TRAINING]: (state, { courses }) => ({ ...state, courses, loading: false }),
  [FETCHING_ERROR_MY_TRAINING]: (_, { error }) => ({ ...initialState, loading: false, error }),
  // Stores the position when the request starts; the response sets it again from its own
  // `position`.
  [LOADING_NEW_PAGE_MY_TRAINING]: (state, { position }) => ({
    ...state,
    bodyLoading: true,
    scrollPosition: position,
  }),
  // Keeps the courses that are on the page and adds the new ones.
  [FETCHING_SUCCESS_NEW_PAGE_MY_TRAINING]: (state, { courses, position }) => ({
    ...state,
    courses: Object.assign(clone(courses), state.courses),
    loading: false,
    bodyLoading: false,
    scrollPosition: position,
  }),
  [RETRIEVED_JOINABLE_LOOPS]: (state, { loops }) => ({ ...state, joinable_courses: loops }),
});
