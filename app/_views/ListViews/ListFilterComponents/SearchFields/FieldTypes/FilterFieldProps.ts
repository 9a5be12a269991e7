import type { FilterField } from 'app/_views/ListViews/Context/SearchViewContext/filterFields';
import type { FieldChange } from 'app/_views/ListViews/Context/SearchViewContext/SearchViewContext';

/** What every filter gets: the field of the form with its label, and who hears of its new value. */
export interface FilterFieldProps extends Omit<FilterField, 'label'> {
  label: string;
  onChange?: (change: FieldChange) => void;
}
