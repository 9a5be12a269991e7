/*
 * Chooses a component for each field by its search type and connects it to the shared search. Most
 * of these components read their starting value from the context by name and report changes
 * through `onChange`. `MentionField` ignores that handler and writes to the context through
 * `EntityField`.
 */
import { useSearchViewContextState } from 'app/_views/ListViews/Context/SearchViewContext';
import { getFieldLabel } from 'app/_views/ListViews/Context/SearchViewContext/filterFields';
import type { ComponentType } from 'react';
import { BooleanField } from './FieldTypes/BooleanField';
import { CheckboxField } from './FieldTypes/CheckboxField';
import { DatasetSelectField } from './FieldTypes/DatasetSelectField';
import { DateRangeField } from './FieldTypes/DateRangeField';
import { DropdownField } from './FieldTypes/DropdownField';
import type { FilterFieldProps } from './FieldTypes/FilterFieldProps';
import { InputRangeField } from './FieldTypes/InputRangeField';
import { MentionField } from './FieldTypes/MentionField';
import { RadioField } from './FieldTypes/RadioField';
import { StringField } from './FieldTypes/StringField';

/** The filter component for each search type that the server defines. */
export const formTypeMap: Partial<Record<string, ComponentType<FilterFieldProps>>> = {
  string: StringField,
  boolean: BooleanField,
  checkbox: CheckboxField,
  dataset_select: DatasetSelectField,
  dropdown: DropdownField,
  mention: MentionField,
  radio: RadioField,
  dateRange: DateRangeField,
  inputRange: InputRangeField,
};

/** A filter for each field of the chosen form. */
export function SearchFields() {
  const { fields, onFieldChange } = useSearchViewContextState();
  // The key matters because `useFilterValue` remembers its first value: a field with another id
  // gets a new component and reads its own value.
  return fields.map((field) => {
    // A search type without an entry gives undefined, so that field is skipped. A new type needs
    // only an entry in the map.
    const Field = formTypeMap[field.searchType];
    return Field && <Field key={field.id} {...field} label={getFieldLabel(field)} onChange={onFieldChange} />;
  });
}
