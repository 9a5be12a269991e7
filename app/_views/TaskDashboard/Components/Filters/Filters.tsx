/*
 * Renders the controls that narrow the lists of the task dashboard. It holds no state: the values
 * and the handlers come from the dashboard's context, and a change returns here as a new context
 * value. The keyword field is there for each list, while the other controls depend on the chosen
 * one.
 */
import { ModalType } from 'app/_components/Modals';
import { Section } from 'app/_components/SharedDashboardComponents';
import { FilterSelect } from 'app/_components/SharedDashboardComponents/FilterSelect';
import { InputWithProfileFilter } from 'app/_components/SharedDashboardComponents/InputWithProfileFilter';
import { TaskToggleType, useTaskDashboardContext } from 'app/_views/TaskDashboard/Context';
import { PriorityOptions, SortOptions, StatusOptions } from 'app/_views/TaskDashboard/Context/types';
import styled from 'app/theme/styled';

/** Filters tasks by keyword, status and priority, and team members by name and profile fields. */
export function Filters() {
  const { taskToggleType, status, priority, sort, selectedFields, ...context } = useTaskDashboardContext();
  // Follows the same split as `filterStringOf`, which ignores status, priority and sort for the
  // team. The selects would have no effect there, just as the profile fields have none on tasks.
  const isTeam = taskToggleType === TaskToggleType.myTeam;
  return (
    <Section>
      <InputWithProfileFilter
        canClear
        onChange={context.onSearchValue}
        selectedFieldsCount={selectedFields.length}
        modalType={ModalType.taskUserFilter}
        inputPlaceholderId="find_tasks_in_this_list"
        hideProfileFilter={!isTeam}
      />
      {!isTeam && (
        <StyledChoices>
          <FilterSelect
            labelId="status"
            options={StatusOptions}
            value={status}
            onChange={context.onSetStatus}
          />
          <FilterSelect
            labelId="priority"
            options={PriorityOptions}
            value={priority}
            onChange={context.onSetPriority}
          />
          <FilterSelect labelId="order" options={SortOptions} value={sort} onChange={context.onSetSort} />
        </StyledChoices>
      )}
    </Section>
  );
}

/**
 * The zero minimum keeps the three columns equally wide, even if one of them has a long label.
 */
const StyledChoices = styled.div`
  display: grid;
  grid-template-columns: repeat(3, minmax(0, 1fr));
  gap: 0.5rem;
`;
