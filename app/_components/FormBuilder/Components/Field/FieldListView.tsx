/*
 * Offers the entries of FieldTypeTemplate as a grid of buttons and passes the clicked entry to
 * onAdd. Creating the field is left to the caller.
 */
import { faCirclePlus } from '@fortawesome/free-solid-svg-icons/faCirclePlus';
import { type FieldTypeEntry, FieldTypeTemplate } from 'app/_components/FormBuilder/Utils/FieldTypeTemplate';
import { Button } from 'app/_components/FormElements/NewButton';
import styled from 'app/theme/styled';

/** A button for each type of field that can be added. */
export function FieldListView({ onAdd }: { onAdd: (entry: FieldTypeEntry) => void }) {
  return (
    <StyledList>
      {FieldTypeTemplate.map((entry) => (
        <Button key={entry.name} leftIcon={faCirclePlus} text={entry.caption} onClick={() => onAdd(entry)} />
      ))}
    </StyledList>
  );
}

/**
 * Fits as many columns of at least 10rem as the width allows and stretches them evenly.
 */
const StyledList = styled.div`
  display: grid;
  grid-template-columns: repeat(auto-fill, minmax(10rem, 1fr));
  gap: 0.5rem;
`;
