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
  /** The ids of the visible top level: the whole menu, or the search results. */
  menuRoot: string[];
  menuItems: Record<string, PlacedMenuItem>;
  /** The lists that items can be moved to. */
  categoryParents: Record<string, CategoryParentOption>;
  onUpdateMenuItem: (update: MenuItemUpdate) => void;
  onRemoveCategoryItem: (update: MenuItemUpdate) => void;
  menuHasChanged: boolean;
  /** Resolves to whether everything is saved. Changes made while saving aren't. */
  onSaveChanges: () => Promise<boolean>;
  savingChanges: boolean;
}

export const MenuEditorContext = createContext<MenuEditorContextValue | null>(null);

export function useMenuEditorContext() {
  const value = useContext(MenuEditorContext);
  if (!value) throw new Error('useMenuEditorContext needs the MenuEditorProvider');
  return value;
}
