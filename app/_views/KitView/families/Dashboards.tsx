/*
 * Shows the parts that the dashboards share: header, figures, filtered search, and list items for
 * tasks, courses and learners. All of them get fixed sample data through their props, so the
 * examples look the same whoever is signed in. Each group sits in a pane of fixed width.
 */
import { ModalType } from 'app/_components/Modals';
import {
  CourseProgressListItem,
  Header,
  OverviewStat,
  OverviewStatType,
  TaskListItem,
  UserProgressListItem,
} from 'app/_components/SharedDashboardComponents';
import { InputWithProfileFilter } from 'app/_components/SharedDashboardComponents/InputWithProfileFilter';
import { Lessons } from 'app/_components/SharedDashboardComponents/Lessons';
import { OverviewStats } from 'app/_components/SharedDashboardComponents/OverviewStat';
import { PEOPLE } from 'app/_views/KitView/people';
import { Specimen } from 'app/_views/KitView/Specimen';
import styled from 'app/theme/styled';

/**
 * One lesson is done and one is open. The first name contains an HTML entity, so the example also
 * shows how encoded text comes out.
 */
const LESSONS = [
  { postId: 1, name: 'Ropes &amp; knots', completed: true },
  { postId: 2, name: 'Man overboard', completed: false },
];

/**
 * The task of a group: its progress counts 3 of 4 assigned people as done. The nesting mirrors the
 * props of TaskListItem, onto which the object is spread.
 */
const TASK = {
  id: 1,
  room: { name: 'Season Opening' },
  folder: { name: 'Tasks' },
  content: {
    title: 'Paint the north pier',
    form: {
      priority: { value: 'high' },
      due_date: { value: 1_800_000_000 },
      assigned_to: { value: [{ alias: 'ines' }] },
    },
  },
  typeSpecificProps: { progress: { assigned: 4, completed: 3 } },
};

/**
 * Copies each level down to the form, so that adding done leaves TASK untouched; a shallow copy
 * would share the form. The value is percent-encoded and reads 'in progress' once decoded.
 */
const SINGLE_TASK = {
  ...TASK,
  content: { ...TASK.content, form: { ...TASK.content.form, done: { value: 'in%20progress' } } },
};

/**
 * The completed count is deliberately under done, since the list item is told by key paths where
 * to look: 'typeSpecificProps.total' leads to 12 and 'typeSpecificProps.done' to 7.
 */
const COURSE = { id: 1, name: 'Safety at Sea', typeSpecificProps: { total: 12, done: 7 } };

/**
 * Binds the lessons, as the footer takes a component and not an element. Defined outside
 * Dashboards, it stays the same type across renders and is not remounted.
 */
const ShownLessons = () => <Lessons lessons={LESSONS} />;

/**
 * The const assertion keeps the label ids as literal types; as plain strings they would no longer
 * fit a prop that accepts only known phrases.
 */
const FOOTER = { showLabelId: 'view_lessons', hideLabelId: 'view_lessons', Component: ShownLessons } as const;

export default function Dashboards() {
  // The last figure has no count, which shows the state without a value. The learner has completed
  // 1 of 2 and is the only item with a footer.
  return (
    <>
      <Specimen name="Header and figures">
        <StyledPane>
          <Header type="training" label="My training" />
          <OverviewStats>
            <OverviewStat type={OverviewStatType.members} count={33} />
            <OverviewStat type={OverviewStatType.averageCloseTime} count={90061} />
            <OverviewStat type={OverviewStatType.learners} />
          </OverviewStats>
        </StyledPane>
      </Specimen>
      <Specimen name="Search with filter">
        <StyledPane>
          <InputWithProfileFilter
            onChange={() => undefined}
            selectedFieldsCount={3}
            modalType={ModalType.learnersFilter}
            inputPlaceholderId="search"
          />
        </StyledPane>
      </Specimen>
      <Specimen name="Tasks: of a group, done once">
        <StyledPane>
          <TaskListItem {...TASK} />
          <TaskListItem {...SINGLE_TASK} />
        </StyledPane>
      </Specimen>
      <Specimen name="Course and learner">
        <StyledPane>
          <CourseProgressListItem
            course={COURSE}
            labelId="smart_completed"
            totalKey="typeSpecificProps.total"
            completedKey="typeSpecificProps.done"
          />
          <UserProgressListItem
            user={PEOPLE[4]}
            progress={{ total: 2, completed: 1, labelId: 'smart_completed' }}
            showFooter
            footer={FOOTER}
          />
        </StyledPane>
      </Specimen>
    </>
  );
}

const StyledPane = styled.div`
  width: 24rem;
`;
