/*
 * Renders a row for each selected field, in the order of the selection. Field values are the keys,
 * so they must be unique, and a replaced field gets a fresh row.
 */
import { useProfileFieldFilterContext } from 'app/_components/Modals/modalBodies/ProfileFieldFilterModalBody/Context';
import styled from 'app/theme/styled';
import { Field } from './Field';

export function SelectedFields() {
  const { selectedFields } = useProfileFieldFilterContext();
  return (
    <StyledFields>
      {selectedFields.map((field) => (
        <Field key={field.value} {...field} />
      ))}
    </StyledFields>
  );
}

const StyledFields = styled.ul`
  margin: 0;
  padding: 0;
  list-style: none;
`;
