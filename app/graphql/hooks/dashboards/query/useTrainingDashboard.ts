/*
 * Loads four kinds of training dashboard through one paged query. The type passed to the hook
 * travels to the server in the input and also selects the TypeScript shape of the answer from
 * Dashboards. Callers request the first page with getTrainingDashboard and later ones with
 * fetchMore, and read both from data.
 */
import { gql, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import type { GetTrainingDashboardQuery, GetTrainingDashboardQueryVariables } from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { useLazyPagedQuery } from 'app/graphql/client/useLazyPagedQuery';
import type { CourseRecord, Lesson, Person } from 'app/graphql/hooks/dashboards/records';
import { useCallback, useMemo } from 'react';

/**
 * Each value is sent as the input's type and is also a key of Dashboards, so the two have to
 * change together.
 */
export enum TrainingDashboardType {
  /** The learners of one course. */
  room = 'room',
  /** The signed-in member's courses. */
  myTraining = 'myTraining',
  /** All courses that the member runs. */
  courses = 'courses',
  /** All learners of these courses. */
  learners = 'learners',
}

export const GET_TRAINING_DASHBOARD: TypedDocumentNode<
  GetTrainingDashboardQuery,
  GetTrainingDashboardQueryVariables
> = gql`
  query GetTrainingDashboard($input: TrainingDashboardInput!) {
    getTrainingDashboard(input: $input) {
      trainingDashboard {
        items
        progress
      }
      cursor {
        page
        lastId
        hasMore
      }
    }
  }
`;

interface Learner<Props> extends Person {
  typeSpecificProps?: Props | null;
}

/**
 * Describes the unstructured items and progress for each dashboard type. The query selects no
 * fields inside them, so the compiler can't compare these shapes with the schema.
 */
export interface Dashboards {
  room: {
    items: Learner<{ lessons: Lesson[]; totalLessons: number; totalCompleted: number }>[];
    progress: { totalLessons: number; totalLearners: number; totalCompleted: number };
  };
  myTraining: {
    items: CourseRecord<{ totalLessons: number; lessonsCompleted: number }>[];
    progress: { coursesCompleted: number; totalCourses: number; totalLessons: number };
  };
  courses: {
    items: CourseRecord<{ totalLearners: number; learnersCompleted: number }>[];
    progress: { totalCourses: number; totalLessons: number; totalLearners: number };
  };
  learners: {
    items: Learner<{ totalCourses: number; coursesCompleted: number }>[];
    progress: { totalCourses: number; totalLessons: number; totalLearners: number };
  };
}

/** Defaults for figures that a response leaves out. */
const NO_PROGRESS = {
  totalCourses: 0,
  coursesCompleted: 0,
  totalLessons: 0,
  totalLearners: 0,
  totalCompleted: 0,
};

interface Options<Type> {
  type: Type;
  roomId?: number | string;
  fetchPolicy?: WatchQueryFetchPolicy;
}

interface Filter {
  searchValue: string;
  filterString: string;
}

/** The progress of learners or courses. The type determines what the list contains. */
export function useTrainingDashboard<Type extends TrainingDashboardType>({
  type,
  roomId = '0',
  fetchPolicy = 'cache-first',
}: Options<Type>) {
  const { list, getFirstPage, getNextPage, ...pages } = useLazyPagedQuery(
    GET_TRAINING_DASHBOARD,
    fetchPolicy,
  );
  // The callback changes with roomId and type, so an effect that depends on it runs again when
  // either does. Without a room, the default '0' is what gets converted and sent.
  const getTrainingDashboard = useCallback(
    ({ searchValue, filterString }: Filter) =>
      getFirstPage({ input: { roomId: toInteger(roomId), type, searchValue, filterString } }),
    [getFirstPage, roomId, type],
  );
  const fetchMore = useCallback(
    ({ searchValue, filterString }: Filter) =>
      getNextPage({ input: { roomId: toInteger(roomId), type, searchValue, filterString } }),
    [getNextPage, roomId, type],
  );
  // Stays undefined until a list exists. The defaults are spread first so that the response wins:
  // a progress of { totalCourses: 3 } keeps its 3 and gets 0 for the other four figures. A missing
  // progress gives zeros throughout.
  const data = useMemo(() => {
    if (!list) return undefined;
    const dashboard = list.trainingDashboard as Dashboards[Type];
    return { ...dashboard, progress: { ...NO_PROGRESS, ...dashboard?.progress } };
  }, [list]);
  return {
    ...pages,
    data,
    getTrainingDashboard,
    fetchMore,
  };
}
