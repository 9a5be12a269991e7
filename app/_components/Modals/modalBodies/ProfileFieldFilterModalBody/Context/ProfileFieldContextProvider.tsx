/*
 * Holds the filter's selected fields and search texts while the dialog is open and reports them to
 * the page through two callbacks. Children change the state through handlers in the context, which
 * dispatch to the reducer; effects then pass the new state on. The initial props are read only on
 * the first render, so the page can store what it's told without resetting the dialog.
 */
import { bareRecord } from 'app/_helpers/bareRecord';
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { type ProfileFieldOption, useProfileFields } from 'app/_helpers/hooks/useProfileFields';
import {
  type ComponentType,
  createElement,
  type ReactNode,
  useEffect,
  useMemo,
  useReducer,
  useRef,
} from 'react';
import { ProfileFieldFilterContext } from './ProfileFieldFilterContext';
import { reducer } from './reducer';
import { type SearchValues, ProfileFieldFilterActionType as Type } from './types';

const TYPING_PAUSE = 800;

export interface ProfileFieldFilterProps {
  initialSelectedFields: readonly ProfileFieldOption[];
  initialSearchValues: SearchValues;
  /** Called with all selected fields when the dialog opens and after every change. */
  onFieldsChange: (fields: readonly ProfileFieldOption[]) => void;
  /** Called with all search texts, debounced while the member types, and when the dialog closes. */
  onSearchValuesChange: (values: SearchValues) => void;
}

export function ProfileFieldContextProvider({
  initialSelectedFields,
  initialSearchValues,
  onFieldsChange,
  onSearchValuesChange,
  children,
}: ProfileFieldFilterProps & { children: ReactNode }) {
  const { profileFields } = useProfileFields();
  const [{ selectedFields, searchValues }, dispatch] = useReducer(reducer, {
    selectedFields: initialSelectedFields,
    searchValues: initialSearchValues,
  });

  // Going through the ref keeps the callback itself out of the dependencies, so a page that passes
  // a new function on every render doesn't cause another report.
  const latestOnFieldsChange = useLatest(onFieldsChange);
  useEffect(() => latestOnFieldsChange.current(selectedFields), [latestOnFieldsChange, selectedFields]);
  const reportValues = useDebounce(onSearchValuesChange, TYPING_PAUSE);
  const isTyping = useRef(false);
  useEffect(() => {
    reportValues(searchValues);
    // Opening the dialog and removing a field report without waiting. Typing leaves the call
    // pending, and the flag is then cleared for the next change.
    if (!isTyping.current) reportValues.flush();
    isTyping.current = false;
  }, [reportValues, searchValues]);
  // Sends text that is still waiting when the dialog closes within the typing pause.
  useEffect(() => () => reportValues.flush(), [reportValues]);

  const value = useMemo(() => {
    const isSelected = (field: ProfileFieldOption) =>
      selectedFields.some(({ value: selected }) => selected === field.value);
    const removeField = (fieldValue: string) => {
      dispatch({ type: Type.removeSearchValue, fieldValue });
      dispatch({ type: Type.removeField, fieldValue });
    };
    // With no field to add, as when all are in use, this does nothing.
    const addField = (field: ProfileFieldOption | undefined) =>
      field && dispatch({ type: Type.updateField, field });
    return {
      selectedFields,
      searchValues: bareRecord(searchValues),
      selectableFields: profileFields.map((field) =>
        isSelected(field) ? { ...field, disabled: true } : field,
      ),
      // Takes the first unused field: with a, b and c loaded and a and c selected, it adds b.
      onAddField: () => addField(profileFields.find((field) => !isSelected(field))),
      onRemoveField: removeField,
      // The old field loses its text, and the new one is added at the end of the list.
      onUpdateField: (oldValue: string, newValue: string) => {
        removeField(oldValue);
        addField(profileFields.find((field) => field.value === newValue));
      },
      onUpdateSearchValue: (fieldValue: string, searchValue: string) => {
        isTyping.current = true;
        dispatch({ type: Type.updateSearchValue, fieldValue, searchValue });
      },
    };
  }, [profileFields, selectedFields, searchValues]);
  return <ProfileFieldFilterContext value={value}>{children}</ProfileFieldFilterContext>;
}

/** A higher-order component whose provider reads its options from the component's props. */
export function withProfileFieldFilterContext<Props extends object>(Component: ComponentType<Props>) {
  // Call the outer function once per component, at module level. A call during rendering would
  // create a new component type each time, and React would remount the dialog and lose its state.
  return function InFilterContext(props: ProfileFieldFilterProps & Props) {
    return (
      <ProfileFieldContextProvider {...props}>
        {createElement<Props>(Component, props)}
      </ProfileFieldContextProvider>
    );
  };
}
