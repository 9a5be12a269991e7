/*
 * Draws the row that ends a search from within the tree, using the same `onFilterClear` as the
 * search field in the header.
 */
import { useMenuEditorContext } from 'app/_components/MenuRedesign/MenuEditor/Context/MenuEditorContext';
import { StyledClearButton } from 'app/_components/MenuRedesign/Shared/StyledComponents/StyledNodeComponents';
import { T6 } from 'app/theme/typography';

/** Clears the filter of the menu editor. */
export function ButtonNode({ name }: { name: string }) {
  const { onFilterClear } = useMenuEditorContext();
  return (
    <StyledClearButton type="button" onClick={onFilterClear}>
      <T6>{name}</T6>
    </StyledClearButton>
  );
}
