import type {
  CategoryParentOption,
  PlacedMenuItem,
} from 'app/_components/MenuRedesign/MenuEditor/Hooks/useMenuItemsCleaned';
import type { MenuItemUpdate } from 'app/_components/MenuRedesign/MenuEditor/menuEdits';
import { createContext, type MouseEvent, type RefObject, useContext } from 'react';

export interface MenuEditorContextValue {
  onFilterChange: (text: string) => void;
  filterActive: boolean;
  inputFilterRef: RefObject<HTMLInputElement | null>;
  onFilterFocus: () => void;
  onFilterClear: (click?: MouseEvent) => void;
  /** The ids at the top of the tree: all of the menu, or what the search has found. */
  menuRoot: string[];
  menuItems: Record<string, PlacedMenuItem>;
  /** Where items can be put. */
  categoryParents: Record<string, CategoryParentOption>;
  onUpdateMenuItem: (update: MenuItemUpdate) => void;
  onRemoveCategoryItem: (update: MenuItemUpdate) => void;
  menuHasChanged: boolean;
  /** Tells whether all is saved; what was changed meanwhile is not. */
  onSaveChanges: () => Promise<boolean>;
  savingChanges: boolean;
}

export const MenuEditorContext = createContext<MenuEditorContextValue | null>(null);

export function useMenuEditorContext() {
  const value = useContext(MenuEditorContext);
  if (!value) throw new Error('useMenuEditorContext needs the MenuEditorProvider');
  return value;
}
