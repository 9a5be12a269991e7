/*
 * Shows one filter row: a choice of the profile field, its search text and a remove button. The
 * shared context controls all of it, and the field's value identifies the row in the handlers'
 * calls. Choosing another field removes this one and appends the new one, so the row is replaced
 * rather than relabelled.
 */
import { faTrashCan } from '@fortawesome/free-regular-svg-icons/faTrashCan';
import { Button, Input, Select } from 'app/_components/FormElements';
import { useProfileFieldFilterContext } from 'app/_components/Modals/modalBodies/ProfileFieldFilterModalBody/Context';
import type { ProfileFieldOption } from 'app/_helpers/hooks/useProfileFields';
import { onFirstClick } from 'app/_helpers/onFirstClick';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';

/** A profile field and the text that it must contain. */
export function Field({ label, value }: ProfileFieldOption) {
  // The row's own field is in use and therefore disabled in selectableFields, but it's still the
  // select's current value. A field without text has no entry in searchValues and gets an empty
  // input.
  const { selectableFields, searchValues, onRemoveField, onUpdateField, onUpdateSearchValue } =
    useProfileFieldFilterContext();
  const remove = useTranslate({ id: 'remove' });
  const fieldLabel = useTranslate({ id: 'profile_field' });
  // A saved filter may name a field that was removed from the profile.
  const options = selectableFields.some((field) => field.value === value)
    ? selectableFields
    : [{ label, value, disabled: true }, ...selectableFields];
  return (
    <StyledField>
      <Select
        fullWidth
        aria-label={fieldLabel}
        options={options}
        value={value}
        onChange={({ target }) => onUpdateField(value, String(target.value))}
      />
      <Input
        fullWidth
        aria-label={label}
        value={searchValues[value] ?? ''}
        onChange={({ target }) => onUpdateSearchValue(value, target.value)}
      />
      <Button
        tertiary
        width="auto"
        leftIcon={faTrashCan}
        title={`${remove}: ${label}`}
        onClick={onFirstClick(() => onRemoveField(value))}
      />
    </StyledField>
  );
}

const StyledField = styled.li`
  display: flex;
  gap: 0.5rem;
  margin-bottom: 0.5rem;
`;
