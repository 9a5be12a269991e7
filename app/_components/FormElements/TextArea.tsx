import styled from 'app/theme/styled';
import { LegacyField, type LegacyFieldProps } from './Input';
import { legacyField } from './legacyKit';

/** @deprecated The text area of the legacy screens. */
export const TextArea = (props: LegacyFieldProps<HTMLTextAreaElement>) => (
  <LegacyField {...props} control={StyledTextArea} />
);

const StyledTextArea = styled.textarea`
  ${legacyField}
  width: 100%;
  height: 200px;
`;
