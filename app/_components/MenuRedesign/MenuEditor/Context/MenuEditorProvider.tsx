/*
 * Shows the stored menu with the unsaved edits replayed on top, and gives the result to the
 * editor's components through context. Dialog updates and removals are appended to one list of
 * edits; the stored menu itself stays untouched until a save. Saving replays the same list on a
 * freshly fetched menu, sends the result and then drops the edits that were sent.
 */
import { useApolloClient } from '@apollo/client/react';
import { useMenuItemsCleaned } from 'app/_components/MenuRedesign/MenuEditor/Hooks/useMenuItemsCleaned';
import {
  applyEdit,
  cleanMenuChanges,
  type MenuEdit,
  toEdit,
} from 'app/_components/MenuRedesign/MenuEditor/menuEdits';
import { useLabelFilter } from 'app/_components/MenuRedesign/Shared/Hooks/useLabelFilter';
import { useLastMenu } from 'app/_components/MenuRedesign/Shared/Hooks/useLastMenu';
import { useNewestState } from 'app/_helpers/hooks/useNewestState';
import { useUnsavedGuard } from 'app/_helpers/hooks/useUnsavedGuard';
import { useUpdateMenuFromEdit } from 'app/graphql/hooks/menu/mutations/useUpdateMenuFromEdit';
import { GET_MY_MENU, type MenuRecord } from 'app/graphql/hooks/menu/query/useMenu';
import { isEqual } from 'es-toolkit';
import { type ReactNode, useMemo, useState } from 'react';
import { MenuEditorContext, type MenuEditorContextValue } from './MenuEditorContext';

/**
 * Holds an administrator's changes to the menu as separate edits, which are applied again to each version of the menu
 * that the server sends.
 */
export function MenuEditorProvider({ children }: { children: ReactNode }) {
  const stored = useLastMenu();
  const { state: edits, change: changeEdits, read: readEdits } = useNewestState<MenuEdit[]>(() => []);
  // Order matters: a later edit may move an item into a category that an earlier one created.
  const menu = useMemo(() => edits.reduce(applyEdit, stored), [edits, stored]);
  const { menuItems, categoryParents } = useMenuItemsCleaned(menu);
  const { onChange, filteredItems, active, inputRef, onFocus, onClear } = useLabelFilter(menu.menuItems);
  const { savingChanges, onSaveChanges } = useSave(menu, { readEdits, changeEdits });
  // Edits can cancel each other out.
  useUnsavedGuard(() => readEdits().length > 0 && !isEqual(cleanMenuChanges(menu), cleanMenuChanges(stored)));

  // While the filter is active, the root is the flat list of matching ids, which ends with the id
  // of the row that clears the filter.
  const value: MenuEditorContextValue = {
    onFilterChange: onChange,
    filterActive: active,
    inputFilterRef: inputRef,
    onFilterFocus: onFocus,
    onFilterClear: onClear,
    menuRoot: active ? filteredItems : menu.order,
    menuItems,
    categoryParents,
    // Compares the update with the menu on screen, so that a mere rename is recorded without a
    // position and can't undo a colleague's move.
    onUpdateMenuItem: (update) => changeEdits((made) => [...made, toEdit(menu, update)]),
    onRemoveCategoryItem: ({ id }) => changeEdits((made) => [...made, { kind: 'remove', id }]),
    menuHasChanged: edits.length > 0,
    onSaveChanges,
    savingChanges,
  };
  return <MenuEditorContext value={value}>{children}</MenuEditorContext>;
}

/**
 * Functions instead of the list, because a save uses them after awaiting, when the list of its
 * render may be outdated.
 */
interface Edits {
  readEdits: () => MenuEdit[];
  changeEdits: (change: (made: MenuEdit[]) => MenuEdit[]) => void;
}

function useSave(menu: MenuRecord, { readEdits, changeEdits }: Edits) {
  const client = useApolloClient();
  const { updateMenu } = useUpdateMenuFromEdit();
  const [savingChanges, setSaving] = useState(false);
  const onSaveChanges = async () => {
    const sent = readEdits();
    setSaving(true);
    try {
      // Refetches first: the save replaces the whole menu, so it has to include recent changes by colleagues.
      const { data } = await client.query({ query: GET_MY_MENU, fetchPolicy: 'network-only' });
      const newest = data?.getMyMenu as MenuRecord | undefined;
      await updateMenu(cleanMenuChanges(newest ? sent.reduce(applyEdit, newest) : menu));
      // Runs only after a successful save, so a failure keeps all edits. It relies on edits being
      // appended: with three sent and one added meanwhile, slice(3) leaves the new one.
      changeEdits((made) => made.slice(sent.length));
      // False if edits were added during the save. A failed request rejects instead.
      return readEdits().length === 0;
    } finally {
      setSaving(false);
    }
  };
  return { savingChanges, onSaveChanges };
}
