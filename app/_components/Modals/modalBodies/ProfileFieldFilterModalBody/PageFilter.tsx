import type { ProfileFieldFilterProps } from './Context';
import { ProfileFieldFilterModalBody } from './ProfileFieldFilterModalBody';

interface PageFilterProps {
  /** What the page keeps of its filter while no dialog is open. */
  state: Pick<ProfileFieldFilterProps, 'onFieldsChange' | 'onSearchValuesChange'> & {
    selectedFields: ProfileFieldFilterProps['initialSelectedFields'];
    searchValues: ProfileFieldFilterProps['initialSearchValues'];
  };
  closeModal: () => void;
}

/** The filter over the state of a page, whose dialog it is. */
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
