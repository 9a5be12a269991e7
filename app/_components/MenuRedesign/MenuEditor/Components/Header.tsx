/*
 * Puts the editor's search field beside the button for a new category. The filter's state and
 * handlers come from the editor context, which the tree below reads as well, so typing here
 * changes the rows there.
 */
import { faFolderPlus } from '@fortawesome/free-solid-svg-icons/faFolderPlus';
import { faMagnifyingGlass } from '@fortawesome/free-solid-svg-icons/faMagnifyingGlass';
import { Icon } from 'app/_components/Icon';
import { Glyph } from 'app/_components/Icon/Glyph';
import { useMenuEditorContext } from 'app/_components/MenuRedesign/MenuEditor/Context/MenuEditorContext';
import { useEditItem } from 'app/_components/MenuRedesign/MenuEditor/Hooks/useEditItem';
import { SearchField } from 'app/_components/MenuRedesign/Shared/SearchField';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';

/** The search field of the menu editor, and the button for a new category. */
export function Header() {
  const { inputFilterRef, filterActive, onFilterChange, onFilterFocus, onFilterClear } =
    useMenuEditorContext();
  // Called without an item for a new category. The arrow function in `onClick` keeps the click
  // event from being passed as the item.
  const editItem = useEditItem();
  const placeholder = useTranslate({ id: 'find_menu_items' });
  const newCategory = useTranslate({ id: 'create_new_category' });
  return (
    <StyledHeader>
      <SearchField
        startElement={<Glyph icon={faMagnifyingGlass} />}
        placeholder={placeholder}
        inputRef={inputFilterRef}
        filterActive={filterActive}
        onChange={onFilterChange}
        onFocus={onFilterFocus}
        onClear={onFilterClear}
      />
      <Icon icon={faFolderPlus} label={newCategory} onClick={() => editItem()} />
    </StyledHeader>
  );
}

/**
 * `flex: none` keeps the height of 2.5rem when the rows below compete for space in the panel's
 * column.
 */
const StyledHeader = styled.div`
  display: flex;
  align-items: center;
  flex: none;
  height: 2.5rem;
  padding-block: 0.5rem;
`;
