/*
 * Defines the filter's state and the actions that can change it. An action's type determines what
 * else it must carry, which lets the reducer narrow it in a switch. Texts are stored by field
 * value, apart from the selected fields, so a selected field may have no text yet.
 */
import type { ProfileFieldOption } from 'app/_helpers/hooks/useProfileFields';

/** The search texts by field name, in the order in which they were first typed. */
export type SearchValues = Record<string, string>;

export interface ProfileFieldFilterState {
  selectedFields: readonly ProfileFieldOption[];
  searchValues: SearchValues;
}

export const DEFAULT_INITIAL_STATE: ProfileFieldFilterState = { selectedFields: [], searchValues: {} };

export enum ProfileFieldFilterActionType {
  setDefaultSelectedFields = 0,
  setDefaultSearchValues = 1,
  /**
   * Adds a field; those already selected stay as they are.
   */
  updateField = 2,
  removeField = 3,
  updateSearchValue = 4,
  removeSearchValue = 5,
}

export type ProfileFieldFilterAction =
  | {
      type: ProfileFieldFilterActionType.setDefaultSelectedFields;
      selectedFields: readonly ProfileFieldOption[];
    }
  | { type: ProfileFieldFilterActionType.setDefaultSearchValues; searchValues: SearchValues }
  | { type: ProfileFieldFilterActionType.updateField; field: ProfileFieldOption }
  | { type: ProfileFieldFilterActionType.removeField; fieldValue: string }
  | { type: ProfileFieldFilterActionType.updateSearchValue; fieldValue: string; searchValue: string }
  | { type: ProfileFieldFilterActionType.removeSearchValue; fieldValue: string };
