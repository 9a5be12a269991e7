import { Button } from 'app/_components/FormElements/NewButton';
import styled from 'app/theme/styled';

export const GREEN = '#27c527';
export const ORANGE = '#f26f3a';
export const RED = '#d92b27';

/** A button for actions that can't be undone. */
export const DangerButton = styled(Button)`
  &&&:enabled {
    background: ${RED};
    color: #ffffff;
  }
`;

/** The content of a dialog with a form. */
export const DialogForm = styled.form`
  display: flex;
  flex-direction: column;
  gap: 0.75rem;
  box-sizing: border-box;
  width: 400px;
  max-width: 100%;
`;
