import type { ProfileFieldFilterProps } from './Context';
import { ProfileFieldFilterModalBody } from './ProfileFieldFilterModalBody';

interface PageFilterProps {
  /** The filter state that the page keeps while the dialog is closed. */
  state: Pick<ProfileFieldFilterProps, 'onFieldsChange' | 'onSearchValuesChange'> & {
    selectedFields: ProfileFieldFilterProps['initialSelectedFields'];
    searchValues: ProfileFieldFilterProps['initialSearchValues'];
  };
  closeModal: () => void;
}

/** The filter dialog, connected to the state of the page that opened it. */
export function PageFilter({ state, closeModal }: PageFilterProps) {
  const { selectedFields, searchValues, onFieldsChange, onSearchValuesChange } = state;
  return (
    <ProfileFieldFilterModalBody
      initialSelectedFields={selectedFields}
      initialSearchValues={searchValues}
      {...{ onFieldsChange, onSearchValuesChange, closeModal }}
    />
  );
}
