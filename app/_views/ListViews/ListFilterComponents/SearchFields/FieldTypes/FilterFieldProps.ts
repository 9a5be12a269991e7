import type { FilterField } from 'app/_views/ListViews/Context/SearchViewContext/filterFields';
import type { FieldChange } from 'app/_views/ListViews/Context/SearchViewContext/SearchViewContext';

/** The props of every filter: the form's field with its label, and the handler for a new value. */
export interface FilterFieldProps extends Omit<FilterField, 'label'> {
  label: string;
  onChange?: (change: FieldChange) => void;
}
