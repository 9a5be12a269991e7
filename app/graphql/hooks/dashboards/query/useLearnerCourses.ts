/*
 * Loads the courses of one learner when `getLearnerCourses` is called with their id. The hook
 * unwraps the `courses` array from the response, so callers can go through `data` at any time
 * without a null check.
 */
import { gql, type TypedDocumentNode, type WatchQueryFetchPolicy } from '@apollo/client';
import type { GetLearnerCoursesQuery, GetLearnerCoursesQueryVariables } from '__generated__/operations';
import type { CourseRecord, Lesson } from 'app/graphql/hooks/dashboards/records';
import { useLazyQuery } from 'app/graphql/polyfill';
import { useCallback } from 'react';

export const GET_LEARNER_COURSES: TypedDocumentNode<GetLearnerCoursesQuery, GetLearnerCoursesQueryVariables> =
  gql`
  query GetLearnerCourses($userId: Int!) {
    getLearnerCourses(userId: $userId)
  }
`;

export type LearnerCourse = CourseRecord<{
  lessons: Lesson[];
  totalLessons: number;
  lessonsCompleted: number;
}>;

/**
 * Sharing one empty array keeps `data` the same reference between renders, so effects that depend
 * on it don't run again for nothing.
 */
const NO_COURSES: LearnerCourse[] = [];

/** A learner's courses with their lessons. */
export function useLearnerCourses(fetchPolicy: WatchQueryFetchPolicy = 'cache-first') {
  const [query, { loading, error, data, refetch }] = useLazyQuery(GET_LEARNER_COURSES, { fetchPolicy });
  const getLearnerCourses = useCallback(
    (userId: number) => {
      query({ variables: { userId } }).catch(() => undefined);
    },
    [query],
  );
  // A null response and one without courses both end up as the empty list. `isKnown` is what sets
  // them apart from a request still under way.
  const response = data?.getLearnerCourses as { courses?: LearnerCourse[] } | null | undefined;
  return {
    loading,
    error,
    isKnown: data !== undefined,
    data: response?.courses ?? NO_COURSES,
    getLearnerCourses,
    refetch,
  };
}
