/*
 * Holds the unsaved name, parent and position of one menu item and turns them into an update for
 * the menu editor. The selected parent determines which siblings the item can be sorted after.
 * Saving and hiding share one path and differ only in the target parent, while removing has its
 * own callback. All three then close the dialog and show a message.
 */
import { HIDDEN } from 'app/_components/MenuRedesign/Menu/Hooks/useMenuItemsCleaned';
import type { CategoryParentOption } from 'app/_components/MenuRedesign/MenuEditor/Hooks/useMenuItemsCleaned';
import {
  getSubtree,
  MENU_ROOT,
  type MenuItemUpdate,
  TOP,
} from 'app/_components/MenuRedesign/MenuEditor/menuEdits';
import type { MenuTreeItem } from 'app/graphql/hooks/menu/query/useMenu';
import { useSnackbar } from 'notistack';
import { type ChangeEvent, useMemo, useState } from 'react';

export interface EditMenuItemProps {
  /** Undefined for a new category. */
  id?: string;
  name?: string;
  parent?: string;
  sortAfter?: string;
  /** The category can't be renamed or deleted. */
  immutable?: boolean;
  /** The category can be moved into others. */
  nestable?: boolean;
  parentsOptions: Record<string, CategoryParentOption>;
  menuItems: Record<string, MenuTreeItem>;
  onUpdateMenuItem: (update: MenuItemUpdate) => void;
  onRemoveCategoryItem: (update: MenuItemUpdate) => void;
  closeModal: () => void;
}

interface Choice {
  target: { value: number | string };
}

/** The state and the actions of a menu item's dialog. */
export function useEditMenuItem({
  id = '',
  name = '',
  parent = MENU_ROOT,
  sortAfter = TOP,
  parentsOptions: places,
  menuItems,
  onUpdateMenuItem,
  onRemoveCategoryItem,
  closeModal,
}: EditMenuItemProps) {
  // The props only set the starting values. Later changes to them don't replace what was entered
  // while the dialog is mounted.
  const [nameValue, setName] = useState(name);
  const [parentValue, setParent] = useState(parent);
  const [sortAfterValue, setSortAfter] = useState(sortAfter);
  const { enqueueSnackbar } = useSnackbar();

  const parentsOptions = useMemo(() => {
    // An item can't be placed inside its own subtree, which would cut that branch off from the
    // menu.
    const own = getSubtree(menuItems, id);
    return Object.values(places)
      .filter(({ value }) => !own.has(value))
      .sort((a, b) => (a.label < b.label ? -1 : Number(a.label > b.label)));
  }, [places, menuItems, id]);

  const sortAfterOptions = useMemo(() => {
    // The item is left out because it can't follow itself. A parent without an entry gives no
    // siblings, so only Top remains.
    const siblings = (places[parentValue]?.children ?? []).filter((sibling) => sibling !== id);
    return [
      { label: 'Top', value: TOP },
      ...siblings.map((sibling) => ({ label: menuItems[sibling]?.value ?? '', value: sibling })),
    ];
  }, [places, menuItems, parentValue, id]);

  // prevParent is the parent from the props, so that a move can be told from a change in place.
  const update = { id, nameValue, parentValue, sortAfterValue, prevParent: parent };
  const finish = (message: string) => {
    closeModal();
    enqueueSnackbar(`${nameValue} has been ${message}`);
  };
  const moveItem = (target: string) => {
    onUpdateMenuItem({ ...update, parentValue: target });
    finish(getUpdatedMessage({ parentValue: target, prevParent: parent }));
  };

  return {
    nameValue,
    onInputChange: ({ target }: ChangeEvent<HTMLInputElement>) => setName(target.value),
    parentsOptions,
    parentValue,
    onParentChange: ({ target }: Choice) => {
      setParent(String(target.value));
      // The sibling chosen before may not exist under the new parent.
      setSortAfter(TOP);
    },
    sortAfterOptions,
    sortAfterValue,
    onSortAfterChange: ({ target }: Choice) => setSortAfter(String(target.value)),
    onSave: () => moveItem(parentValue),
    onMoveToHiddenSection: () => moveItem(HIDDEN),
    onRemove: () => {
      onRemoveCategoryItem(update);
      finish('removed');
    },
  };
}

function getUpdatedMessage({ parentValue, prevParent }: Pick<MenuItemUpdate, 'parentValue' | 'prevParent'>) {
  // This check comes first, so an item that was already hidden and stays there is reported as
  // updated, not as hidden.
  if (parentValue === prevParent) return 'updated';
  return parentValue === HIDDEN ? 'hidden' : 'moved';
}
