/*
 * Carries the filter's state and handlers from the provider to the controls in the dialog. Without
 * a provider the default value applies: nothing is selected or selectable, and the handlers do
 * nothing.
 */
import type { ProfileFieldOption } from 'app/_helpers/hooks/useProfileFields';
import { createContext, useContext } from 'react';
import { DEFAULT_INITIAL_STATE, type ProfileFieldFilterState } from './types';

interface ProfileFieldFilterContextValue extends ProfileFieldFilterState {
  /** All profile fields. Those that are already in use are disabled. */
  selectableFields: readonly (ProfileFieldOption & { disabled?: boolean })[];
  onAddField: () => void;
  onRemoveField: (fieldValue: string) => void;
  /**
   * Removes the old field together with its text, then adds the new one.
   */
  onUpdateField: (oldValue: string, newValue: string) => void;
  onUpdateSearchValue: (fieldValue: string, searchValue: string) => void;
}

const doNothing = () => undefined;

export const ProfileFieldFilterContext = createContext<ProfileFieldFilterContextValue>({
  ...DEFAULT_INITIAL_STATE,
  selectableFields: [],
  onAddField: doNothing,
  onRemoveField: doNothing,
  onUpdateField: doNothing,
  onUpdateSearchValue: doNothing,
});

export const useProfileFieldFilterContext = () => useContext(ProfileFieldFilterContext);
