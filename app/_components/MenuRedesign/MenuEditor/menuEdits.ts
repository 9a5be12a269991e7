import { FAVORITES } from 'app/_components/MenuRedesign/Menu/Hooks/useMenuItemsCleaned';
import type { MenuRecord, MenuTreeItem } from 'app/graphql/hooks/menu/query/useMenu';

/** The parent id of the top level. */
export const MENU_ROOT = 'menuRoot';

/** The value of `sortAfterValue` for the first place in a list. */
export const TOP = 'top';

/** The values of an item's dialog. */
export interface MenuItemUpdate {
  /** Empty for a new category. */
  id: string;
  nameValue: string;
  parentValue: string;
  /** The id of the item before this one, or `TOP`. */
  sortAfterValue: string;
  prevParent: string;
}

const stockCategoryObj: Omit<MenuTreeItem, 'id'> = {
  value: '',
  expand: 1,
  children: [],
  __typename: 'Category',
  immutable: false,
  nestable: true,
  creationType: 'room',
  allowCreate: true,
  visible: true,
  alwaysVisible: false,
};

export function findChildrenViaParent({ order, menuItems }: MenuRecord, parent: string) {
  return parent === MENU_ROOT ? order : (menuItems[parent]?.children ?? []);
}

/** The list that contains an item, and the item before it. */
export interface MenuPosition {
  parent: string;
  sortAfter: string;
}

/** The positions of all items. Ignores the members' favorites. */
export function findPlaces({ order, menuItems }: MenuRecord) {
  const places = new Map<string, MenuPosition>();
  const note = (parent: string, children: string[] = []) => {
    for (const [index, id] of children.entries())
      if (!places.has(id)) places.set(id, { parent, sortAfter: children[index - 1] ?? TOP });
  };
  note(MENU_ROOT, order);
  for (const { id, children } of Object.values(menuItems)) if (id !== FAVORITES) note(id, children);
  return (id: string): MenuPosition => places.get(id) ?? { parent: MENU_ROOT, sortAfter: TOP };
}

/** The ids of an item and everything in it. The item can't be moved there. */
export function getSubtree(menuItems: MenuRecord['menuItems'], id: string, found = new Set<string>()) {
  if (found.has(id)) return found;
  found.add(id);
  for (const child of menuItems[id]?.children ?? []) getSubtree(menuItems, child, found);
  return found;
}

function withChildren({ order, menuItems }: MenuRecord, parent: string, children: string[]): MenuRecord {
  const item = menuItems[parent];
  if (parent === MENU_ROOT) return { order: children, menuItems };
  return { order, menuItems: item ? { ...menuItems, [parent]: { ...item, children } } : menuItems };
}

/** Creates, renames or moves an item. Ignores a move into itself. */
export function updateMenuItemInfo(menu: MenuRecord, update: MenuItemUpdate): MenuRecord {
  const { id, nameValue, parentValue, sortAfterValue, prevParent } = update;
  if (getSubtree(menu.menuItems, id).has(parentValue)) return menu;
  const item = menu.menuItems[id] ?? { ...stockCategoryObj, id };
  const canBeRenamed = item.__typename === 'Category' && item.immutable === false;
  const named = canBeRenamed ? { ...item, value: nameValue } : item;

  const others = findChildrenViaParent(menu, prevParent).filter((other) => other !== id);
  const { order, menuItems } = withChildren(menu, prevParent, others);
  const without = { order, menuItems: { ...menuItems, [id]: named } };
  const siblings = findChildrenViaParent(without, parentValue);
  const index = siblings.indexOf(sortAfterValue) + 1;
  return withChildren(without, parentValue, siblings.toSpliced(index, 0, id));
}

/** Deletes a category and puts its content in its place. */
export function removeCategoryItem(menu: MenuRecord, { id, prevParent }: MenuItemUpdate): MenuRecord {
  const { [id]: category, ...menuItems } = menu.menuItems;
  const siblings = findChildrenViaParent(menu, prevParent);
  const children = siblings.flatMap((other) => (other === id ? (category?.children ?? []) : other));
  return withChildren({ order: menu.order, menuItems }, prevParent, children);
}

/** An unsaved change. It only contains what it changes, and can be applied to any version of the menu. */
export interface MenuEdit {
  kind: 'create' | 'remove' | 'update';
  id: string;
  name?: string;
  position?: MenuPosition;
}

export function toEdit(menu: MenuRecord, update: MenuItemUpdate): MenuEdit {
  const { id, nameValue, parentValue, sortAfterValue, prevParent } = update;
  const position = { parent: parentValue, sortAfter: sortAfterValue };
  if (!id) return { kind: 'create', id: `section${Date.now()}`, name: nameValue, position };
  const isMoved = parentValue !== prevParent || sortAfterValue !== findPlaces(menu)(id).sortAfter;
  return {
    kind: 'update',
    id,
    name: nameValue === menu.menuItems[id]?.value ? undefined : nameValue,
    position: isMoved ? position : undefined,
  };
}

/** Applies a change to the current menu, which somebody else may have edited. */
export function applyEdit(menu: MenuRecord, { kind, id, name, position }: MenuEdit): MenuRecord {
  const { menuItems } = menu;
  if (kind !== 'create' && !(id in menuItems)) return menu;
  const current = findPlaces(menu)(id);
  const isPlaceThere = position && (position.parent === MENU_ROOT || position.parent in menuItems);
  const { parent, sortAfter } = isPlaceThere ? position : current;
  const update = {
    id,
    nameValue: name ?? menuItems[id]?.value ?? '',
    parentValue: parent,
    sortAfterValue: sortAfter,
    prevParent: current.parent,
  };
  return kind === 'remove' ? removeCategoryItem(menu, update) : updateMenuItemInfo(menu, update);
}

/** Converts the menu to the server's format. */
export function cleanMenuChanges({ order, menuItems }: MenuRecord) {
  const categories = Object.values(menuItems).filter(({ __typename }) => __typename === 'Category');
  return {
    order,
    parents: Object.fromEntries(categories.map(({ id, children = [] }) => [id, children])),
    extend: Object.fromEntries(
      categories.map(({ id, value = '', expand }) => [
        id,
        { title: value, type: 'section', expand: Boolean(expand) },
      ]),
    ),
  };
}
