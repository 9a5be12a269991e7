import styled from 'app/theme/styled';
import { OlderField, type OlderFieldProps } from './Input';
import { olderField } from './olderKit';

/** @deprecated The text area of the legacy screens. */
export const TextArea = (props: OlderFieldProps<HTMLTextAreaElement>) => (
  <OlderField {...props} control={StyledTextArea} />
);

const StyledTextArea = styled.textarea`
  ${olderField}
  width: 100%;
  height: 200px;
`;
