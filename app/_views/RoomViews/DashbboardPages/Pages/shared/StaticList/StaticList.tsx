/*
 * Lists records as bordered rows and hands the clicked record itself back to the caller. The ids
 * serve as React keys, so they must be unique within the options.
 */
import styled from 'app/theme/styled';
import { ListItem, type ListItemRecord } from './ListItem';

interface StaticListProps<Item> {
  options: readonly Item[];
  /**
   * Without a handler the rows are still buttons, but a click does nothing.
   */
  onClick?: (item: Item) => void;
}

/** A list of names with counts. */
export function StaticList<Item extends ListItemRecord & { id: string }>({
  options,
  onClick,
}: StaticListProps<Item>) {
  return (
    <StyledList>
      {options.map((item) => (
        <li key={item.id}>
          <ListItem {...item} onClick={() => onClick?.(item)} />
        </li>
      ))}
    </StyledList>
  );
}

const StyledList = styled.ul`
  margin: 0;
  padding: 0;
  border: 1px solid ${({ theme }) => theme.color.neutral[200]};
  border-radius: 0.375rem;
  list-style: none;
  li + li {
    border-top: 1px solid ${({ theme }) => theme.color.neutral[200]};
  }
`;
