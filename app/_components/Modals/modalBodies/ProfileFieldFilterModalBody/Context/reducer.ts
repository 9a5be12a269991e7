/*
 * Computes the next filter state without changing the current one, since React compares states by
 * reference. An action touches either the fields or the texts, so removing a field completely
 * takes two actions.
 */
import { omit } from 'es-toolkit/object';
import {
  type ProfileFieldFilterAction,
  type ProfileFieldFilterState,
  ProfileFieldFilterActionType as Type,
} from './types';

export function reducer(
  state: ProfileFieldFilterState,
  action: ProfileFieldFilterAction,
): ProfileFieldFilterState {
  const { selectedFields, searchValues } = state;
  switch (action.type) {
    case Type.setDefaultSelectedFields:
      return { ...state, selectedFields: action.selectedFields };
    case Type.setDefaultSearchValues:
      return { ...state, searchValues: action.searchValues };
    case Type.updateField:
      // Adds the field at the end without checking whether it's already there.
      return { ...state, selectedFields: [...selectedFields, action.field] };
    case Type.removeField:
      return { ...state, selectedFields: selectedFields.filter(({ value }) => value !== action.fieldValue) };
    case Type.updateSearchValue:
      // A key that exists keeps its place, so retyping a text doesn't change the order.
      return { ...state, searchValues: { ...searchValues, [action.fieldValue]: action.searchValue } };
    case Type.removeSearchValue:
      return { ...state, searchValues: omit(searchValues, [action.fieldValue]) };
    default:
      throw new Error();
  }
}
