/*
 * Passes the sidebar's search field on to the menu context and keeps no state of its own. Typing,
 * focusing and clearing call the context's handlers, and the context also holds the input's ref.
 */
import { faList } from '@fortawesome/free-solid-svg-icons/faList';
import { faMagnifyingGlass } from '@fortawesome/free-solid-svg-icons/faMagnifyingGlass';
import { Glyph } from 'app/_components/Icon/Glyph';
import { useMenuContext } from 'app/_components/MenuRedesign/Menu/Context/MenuContext';
import { SearchField } from 'app/_components/MenuRedesign/Shared/SearchField';
import styled from 'app/theme/styled';

/** Filters the member's menu. */
export function SearchInput() {
  const { onFilterChange, onFocus, inputRef, onClear, filterActive } = useMenuContext();
  return (
    <SearchField
      startElement={
        <>
          <Glyph icon={faList} />
          <StyledGlass icon={faMagnifyingGlass} />
        </>
      }
      placeholder="Find Rooms"
      onChange={onFilterChange}
      {...{ inputRef, filterActive, onFocus, onClear }}
    />
  );
}

/**
 * The stroke has the sidebar's color and is painted beneath the fill, so it separates the glass
 * from the list icon without thinning the glass.
 */
const StyledGlass = styled(Glyph)`
  position: absolute;
  right: 0.125rem;
  bottom: 0.25rem;
  height: 0.75em;
  stroke: ${({ theme }) => theme.color.sidebar};
  stroke-width: 64;
  paint-order: stroke;
`;
