import styled from 'app/theme/styled';
import { OlderField, type OlderFieldProps } from './Input';
import { olderField } from './olderKit';

/** @deprecated The field for long texts of the older screens. */
export const TextArea = (props: OlderFieldProps<HTMLTextAreaElement>) => (
  <OlderField {...props} control={StyledTextArea} />
);

const StyledTextArea = styled.textarea`
  ${olderField}
  width: 100%;
  height: 200px;
`;
