/*
 * Holds training progress in two tabs, one for courses and one for learners, which load separately
 * but share the loading flags and the scroll position. Starting clears both tabs; a GET action
 * then fills a tab and an UPDATE action extends it. Courses are a map merged by key, while
 * learners are a list that grows page by page. Details of single learners are stored beside that
 * list under their ids.
 */
import {
  ADMIN_TRAINING_LEARNERS_COURSES,
  BODY_LOADER,
  FETCH_MORE_ADMIN_TRAINING,
  FILTER_ADMIN_TRAINING_COURSES,
  GET_ADMIN_TRAINING_COURSES,
  GET_ADMIN_TRAINING_COURSES_ERROR,
  GET_ADMIN_TRAINING_LEARNERS,
  GET_ADMIN_TRAINING_LEARNERS_ERROR,
  START_ADMIN_TRAINING,
  UPDATE_ADMIN_TRAINING_COURSES,
  UPDATE_ADMIN_TRAINING_LEARNERS,
} from 'app/_actions/trainingDashboardActions';
import { uniqBy } from 'es-toolkit';
import { tableReducer } from './tableReducer';

type Learner = { user_id: number };
type ByKey = Record<string, unknown>;

interface AdminTrainingState {
  loading: boolean;
  adminTab: { progress_per_course?: ByKey };
  learnersTab: {
    /** An empty object until the first learners have loaded. */
    progress_per_learner?: Learner[] | Record<string, never>;
    /** Both are keyed by the learner's user id. */
    progress_per_course?: ByKey;
    progress_per_lesson?: ByKey;
  };
  totalCourses: number;
  totalLearners: number;
  totalLessons: number;
  bodyLoader: boolean;
  initialLoad: boolean;
  scrollPosition: number;
  /** The offset of the next page of learners. */
  offset: number;
  fetchingMore?: boolean;
  done?: boolean;
  error?: unknown;
}

const initialState: AdminTrainingState = {
  loading: true,
  adminTab: {},
  learnersTab: {},
  totalCourses: 0,
  totalLearners: 0,
  totalLessons: 0,
  bodyLoader: false,
  initialLoad: true,
  scrollPosition: 0,
  offset: 50,
};

interface AdminTrainingFields {
  loading: boolean;
  bodyLoader: boolean;
  progress_per_course: ByKey;
  progress_per_lesson: ByKey;
  progress_per_learner: Learner[];
  total_courses: number;
  total_learners: number;
  total_lessons: number;
  id: number;
  position: number;
  offset: number;
  done: boolean;
  error: unknown;
}

/**
 * Data that has loaded stays. The error remains in the state until START_ADMIN_TRAINING, as no
 * other step clears it.
 */
const showError = (state: AdminTrainingState, { error }: AdminTrainingFields) => ({
  ...state,
  loading: false,
  error,
});

/** All courses and learners, for administrators. */
export default tableReducer<AdminTrainingState, AdminTrainingFields>(initialState, {
  // The action chooses which loader shows. `initialLoad` becomes true again until
  // GET_ADMIN_TRAINING_COURSES arrives.
  [START_ADMIN_TRAINING]: (_, { loading, bodyLoader }) => ({
    ...initialState,
    loading,
    bodyLoader,
    adminTab: { progress_per_course: {} },
    learnersTab: { progress_per_learner: {} },
  }),
  // Swaps the loader of the page for that of the body and keeps the data of both tabs.
  [BODY_LOADER]: (state) => ({ ...state, loading: false, bodyLoader: true }),
  // Replaces the courses, while the totals stay as the last full load gave them.
  [FILTER_ADMIN_TRAINING_COURSES]: (state, { progress_per_course }) => ({
    ...state,
    adminTab: { progress_per_course },
    bodyLoader: false,
    scrollPosition: 0,
  }),
  // `bodyLoader` comes from the action, so the sender can keep it on after the courses have
  // arrived. The totals are assigned one by one: one that is missing becomes undefined and doesn't
  // keep its old value.
  [GET_ADMIN_TRAINING_COURSES]: (state, action) => ({
    ...state,
    totalCourses: action.total_courses,
    totalLearners: action.total_learners,
    totalLessons: action.total_lessons,
    adminTab: { ...state.adminTab, progress_per_course: action.progress_per_course },
    bodyLoader: action.bodyLoader,
    loading: false,
    initialLoad: false,
    scrollPosition: 0,
  }),
  [GET_ADMIN_TRAINING_COURSES_ERROR]: showError,
  [GET_ADMIN_TRAINING_LEARNERS_ERROR]: showError,
  // Replaces the whole tab, so details stored for single learners are dropped too. `offset` goes
  // back to 50, where the second page starts, until an update names the next one.
  [GET_ADMIN_TRAINING_LEARNERS]: (state, { progress_per_learner }) => ({
    ...state,
    learnersTab: { progress_per_learner },
    loading: false,
    bodyLoader: false,
    scrollPosition: 0,
    offset: 50,
  }),
  // Stores both details of one learner under `id`: for id 7, entry "7" is set in each map and the
  // other learners' entries stay. The first detail creates the maps, since spreading undefined
  // adds nothing.
  [ADMIN_TRAINING_LEARNERS_COURSES]: (state, { id, progress_per_course, progress_per_lesson }) => ({
    ...state,
    learnersTab: {
      ...state.learnersTab,
      progress_per_course: { ...state.learnersTab.progress_per_course, [id]: progress_per_course },
      progress_per_lesson: { ...state.learnersTab.progress_per_lesson, [id]: progress_per_lesson },
    },
    loading: false,
    scrollPosition: 0,
  }),
  // The learners' update turns this flag off; the courses' update leaves it alone.
  [FETCH_MORE_ADMIN_TRAINING]: (state) => ({ ...state, fetchingMore: true }),
  // A key that is already present gets the new value; other courses stay.
  [UPDATE_ADMIN_TRAINING_COURSES]: (state, { progress_per_course, position }) => ({
    ...state,
    adminTab: {
      ...state.adminTab,
      progress_per_course: { ...state.adminTab.progress_per_course, ...progress_per_course },
    },
    scrollPosition: position,
    loading: false,
  }),
  [UPDATE_ADMIN_TRAINING_LEARNERS]: (state, { progress_per_learner, position, offset, done }) => {
    // Can be an empty object or undefined before the first learners have loaded. Neither can be
    // spread into an array, hence the `Array.isArray` check below.
    const shown = state.learnersTab.progress_per_learner;
    // The old learners must come first, because `uniqBy` keeps the first entry for an id: 4 and 5
    // plus a page with 5 and 6 give 4, 5, 6, with the old entry for 5.
    const learners = [...(Array.isArray(shown) ? shown : []), ...progress_per_learner];
    return {
      ...state,
      learnersTab: { ...state.learnersTab, progress_per_learner: uniqBy(learners, ({ user_id }) => user_id) },
      scrollPosition: position,
      offset,
      done: Boolean(done),
      loading: false,
      fetchingMore: false,
    };
  },
});
