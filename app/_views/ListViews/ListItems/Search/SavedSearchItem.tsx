/*
 * Renders a saved search as a row with its name and, in a footer, a read-only view of its filters.
 * The row gets no click handler.
 */
import { ActiveFiltersViewOnly } from 'app/_views/ListViews/ListFilterComponents/SearchFields/ActiveFilters';
import { Cover, CoverLabelBase, CoverType } from 'app/_views/ListViews/ListItems/Base';
import { RowFooter } from 'app/_views/ListViews/ListItems/Base/RowFooter';
import { ListItem } from 'app/navigation/SplitPane';
import styled from 'app/theme/styled';

interface SavedSearchItemProps {
  name: string;
  /** The saved filters by their names. */
  typeSpecificProps: unknown;
}

/** A saved search with its filters. */
export function SavedSearchItem({ name, typeSpecificProps }: SavedSearchItemProps) {
  // The cast also admits null, because spreading null into props adds nothing. A search without
  // saved filters therefore renders the filter view without props.
  return (
    <ListItem>
      <CoverLabelBase cover={<Cover type={CoverType.search} />} title={name} />
      <StyledFooter>
        <ActiveFiltersViewOnly {...(typeSpecificProps as Record<string, unknown> | null)} />
      </StyledFooter>
    </ListItem>
  );
}

const StyledFooter = styled(RowFooter)`
  padding: 0.5rem 0.75rem;
`;
