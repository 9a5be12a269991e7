/*
 * Builds the training dashboards: the learners of a room, the courses a member administers, the
 * learners of those courses, and the signed-in member's own courses. VIEWS picks a view by the
 * requested type, and the view applies the search and returns rows along with totals that ignore
 * it. getTrainingDashboard then filters the rows by completeness, cuts out a page and builds the
 * items of that page alone. Two more queries list one learner's courses and mail a report.
 */
import type { TrainingDashboardInput, TrainingDashboardReportInput } from '../../../__generated__/operations';
import type { Context } from '../../context';
import { mailReport } from '../../mails';
import { pageOf } from '../../paging';
import { fold } from '../../words';
import { requireMember } from '../members/rights';
import { requireRoomToManage } from '../rooms/rights';
import type { Room } from '../rooms/tables';
import { completenessFilter, completions, countSteps, stepsOf } from './completion';
import { courseRecord, coursesOf, isDone, learnersOf, progressIn, requireManagedCourses } from './courses';
import { memberFilter, personRecord } from './memberFilter';

const PAGE_SIZE = 20;

/** One row of a dashboard, with the numbers that tell whether it is complete. */
interface Row {
  id: number;
  total: number;
  done: number;
  /**
   * Called only for the rows of the page shown, so details such as lesson steps aren't loaded for
   * the rest.
   */
  item: () => object;
}

type View = (input: TrainingDashboardInput, context: Context) => { rows: Row[]; progress: object };

const learnersOfRoom: View = ({ roomId, searchValue, filterString }, context) => {
  requireRoomToManage(context, roomId);
  const learners = learnersOf([roomId], context);
  const inRoom = completions(context, 'training').filter(({ room_id }) => room_id === roomId);
  const totalLessons = countSteps(context, 'training', roomId);
  const doneBy = new Map(inRoom.map(({ member_id, done }) => [member_id, done]));
  const rows = learners.map((member) => {
    const done = doneBy.get(member.id) ?? 0;
    const item = () => ({
      ...personRecord(member),
      typeSpecificProps: {
        lessons: stepsOf(context, 'training', roomId, member.id),
        totalLessons,
        totalCompleted: done,
      },
    });
    // member isn't part of Row; it is kept so that the search below can test the profile.
    return { id: member.id, total: totalLessons, done, item, member };
  });
  // The search narrows the rows but not the progress: with 10 learners, 4 of them done and 2
  // found, there are 2 rows, while progress still says 10 and 4.
  const fits = memberFilter(searchValue ?? '', filterString ?? '');
  return {
    rows: rows.filter(({ member }) => fits(member)),
    progress: { totalLessons, totalLearners: learners.length, totalCompleted: rows.filter(isDone).length },
  };
};

/** Totals over all courses that the signed-in member administers. */
function totals(courses: readonly Room[], context: Context) {
  // Lessons are summed over the courses, so courses with 4 and 6 lessons give 10.
  return {
    totalCourses: courses.length,
    totalLessons: courses.reduce((sum, { id }) => sum + countSteps(context, 'training', id), 0),
    totalLearners: learnersOf(
      courses.map(({ id }) => id),
      context,
    ).length,
  };
}

const isNamed = (searchValue: string | null | undefined) => {
  // A missing search becomes empty text, which is contained in every name, so all courses stay.
  const wanted = fold(searchValue?.trim() ?? '');
  return ({ name }: Room) => fold(name).includes(wanted);
};

const courses: View = ({ searchValue }, context) => {
  const managed = requireManagedCourses(context);
  const all = completions(context, 'training');
  const rows = managed.filter(isNamed(searchValue)).map((course) => {
    // Disabled members aren't learners, but may have completed the course before.
    const learnerIds = new Set(learnersOf([course.id], context).map(({ id }) => id));
    const inRoom = all.filter((one) => one.room_id === course.id && learnerIds.has(one.member_id));
    // The row of a course counts learners, not lessons: with 5 learners of whom 3 finished, total
    // is 5 and done is 3.
    const [total, done] = [learnerIds.size, inRoom.filter(isDone).length];
    const typeSpecificProps = { totalLearners: total, learnersCompleted: done };
    return { id: course.id, total, done, item: () => ({ ...courseRecord(course), typeSpecificProps }) };
  });
  return { rows, progress: totals(managed, context) };
};

const learners: View = ({ searchValue, filterString }, context) => {
  const managed = requireManagedCourses(context);
  const ids = managed.map(({ id }) => id);
  const all = completions(context, 'training').filter(({ room_id }) => ids.includes(room_id));
  const rows = learnersOf(ids, context)
    .filter(memberFilter(searchValue ?? '', filterString ?? ''))
    .map((member) => {
      // Courses are counted by the member's completion rows, which were narrowed to the managed
      // courses above, so training in courses that the signed-in member doesn't administer stays
      // out.
      const own = all.filter(({ member_id }) => member_id === member.id);
      const [total, done] = [own.length, own.filter(isDone).length];
      const typeSpecificProps = { totalCourses: total, coursesCompleted: done };
      return { id: member.id, total, done, item: () => ({ ...personRecord(member), typeSpecificProps }) };
    });
  return { rows, progress: totals(managed, context) };
};

const myTraining: View = ({ searchValue }, context) => {
  // The id comes from the context, not from the input, so this view can't be asked for another
  // member's training.
  const own = coursesOf(context.viewer.id, context);
  const rows = progressIn(own, context.viewer.id, context);
  return {
    rows: rows.filter(({ course }) => isNamed(searchValue)(course)),
    progress: {
      coursesCompleted: rows.filter(isDone).length,
      totalCourses: own.length,
      totalLessons: rows.reduce((sum, { total }) => sum + total, 0),
    },
  };
};

/**
 * The Record type makes the compiler demand a view for each type that the input allows.
 */
const VIEWS: Record<TrainingDashboardInput['type'], View> = {
  room: learnersOfRoom,
  courses,
  learners,
  myTraining,
};

export const trainingQueries = {
  getTrainingDashboard: ({ input }: { input: TrainingDashboardInput }, context: Context) => {
    const { rows, progress } = VIEWS[input.type](input, context);
    // Completeness is read from the key filter, which memberFilter leaves out of the profile
    // fields. It has to be applied before paging, or pages would come out short.
    const filter = new URLSearchParams(input.filterString ?? '').get('filter');
    const { shown, cursor } = pageOf(rows.filter(completenessFilter(filter)), input.cursor, PAGE_SIZE);
    return { trainingDashboard: { items: shown.map(({ item }) => item()), progress }, cursor };
  },

  getLearnerCourses: ({ userId }: { userId: number }, context: Context) => {
    // Members see all their own courses. Of another learner they see only the courses that the
    // learner takes and they administer: if the learner has courses 3, 5 and 8 and the viewer
    // administers 5 and 9, just 5 is listed.
    const seen = userId === context.viewer.id ? coursesOf(userId, context) : requireManagedCourses(context);
    const ids = coursesOf(requireMember(context, userId).id, context).map(({ id }) => id);
    const taken = progressIn(
      seen.filter(({ id }) => ids.includes(id)),
      userId,
      context,
    );
    return {
      courses: taken.map(({ course, total, done }) => ({
        ...courseRecord(course),
        typeSpecificProps: {
          lessons: stepsOf(context, 'training', course.id, userId),
          totalLessons: total,
          lessonsCompleted: done,
        },
      })),
    };
  },

  /** Exports one room's learners, or with room 0 the learners of all courses that the member administers. */
  getTrainingDashboardReport: (
    { input: { roomId, email } }: { input: TrainingDashboardReportInput },
    context: Context,
  ) => {
    const reported = roomId ? [requireRoomToManage(context, roomId)] : requireManagedCourses(context);
    const all = completions(context, 'training');
    const rows = reported.flatMap((course) =>
      learnersOf([course.id], context).map((member) => {
        // Both room and member have to match, since a learner in two courses gets a row for each.
        // A learner without a completion row is still listed, with 0 for both numbers.
        const { total, done } = all.find(
          ({ room_id, member_id }) => room_id === course.id && member_id === member.id,
        ) ?? { total: 0, done: 0 };
        return [course.name, member.display_name, String(done), String(total)];
      }),
    );
    return mailReport(context, email, 'Training report', [
      ['Course', 'Learner', 'Completed', 'Lessons'],
      ...rows,
    ]);
  },
};
