/*
 * Shows the keyword input and four selects that narrow the task list. Current choices come from
 * the context and new ones go back through its setters, while the options come from a query of
 * their own. Just the selects are wrapped in that query's DashboardContent, so the keyword input
 * doesn't depend on the options.
 */
import { DashboardContent } from 'app/_components/SharedDashboardComponents/DashboardContent';
import { FilterSelect } from 'app/_components/SharedDashboardComponents/FilterSelect';
import { SearchInput } from 'app/_components/SharedDashboardComponents/SearchInput';
import { Section, StyledLabel } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { StyledFilters } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/styledComponents';
import { useRoomTaskDashboardContext } from 'app/_views/RoomViews/DashbboardPages/Pages/Tasks/RoomTaskDashboard/Context';
import styled from 'app/theme/styled';

/** Filters tasks by keyword, status, priority and folder. */
export function Filters() {
  const { filterOptions, status, priority, folder, sort, ...context } = useRoomTaskDashboardContext();
  // Each list falls back to an empty one, both while there is no data and when a single list is
  // undefined. A null list would not trigger its default.
  const {
    statusOptions = [],
    priorityOptions = [],
    folderOptions = [],
    sortOptions = [],
  } = filterOptions.data ?? {};
  return (
    <Section hideMarginBottom>
      <StyledLabel id="tasks" />
      <StyledFilters>
        <SearchInput onChange={context.onSearchValue} placeholderId="find_tasks_in_this_list" />
        <DashboardContent dashboard={filterOptions}>
          <StyledChoices>
            <FilterSelect
              labelId="status"
              options={statusOptions}
              value={status}
              onChange={context.onSetStatus}
            />
            <FilterSelect
              labelId="priority"
              options={priorityOptions}
              value={priority}
              onChange={context.onSetPriority}
            />
            <FilterSelect
              labelId="folder"
              options={folderOptions}
              value={folder}
              onChange={context.onSetFolder}
            />
            <FilterSelect labelId="order" options={sortOptions} value={sort} onChange={context.onSetSort} />
          </StyledChoices>
        </DashboardContent>
      </StyledFilters>
    </Section>
  );
}

/**
 * Four equal columns, or two by two when the query container, not the window, is at most 36rem
 * wide. The minimum of 0 lets a column shrink below the width of its content, so a long option
 * can't push the grid wider.
 */
const StyledChoices = styled.div`
  display: grid;
  grid-template-columns: repeat(4, minmax(0, 1fr));
  gap: 0.5rem;
  @container (max-width: 36rem) {
    grid-template-columns: repeat(2, minmax(0, 1fr));
  }
`;
