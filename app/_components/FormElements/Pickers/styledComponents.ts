import { fieldBox } from 'app/_components/FormElements/fieldLook';
import styled from 'app/theme/styled';

/** The box of a date or time field, with a button at its end. */
export const StyledFormControl = styled.div`
  ${fieldBox}
`;
