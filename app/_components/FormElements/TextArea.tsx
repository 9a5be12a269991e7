import styled from 'app/theme/styled';
import { type OlderFieldProps, StyledColumn } from './Input';
import { Label } from './Label';
import { olderField } from './olderKit';

/** The field for long texts of the older screens. */
export function TextArea({
  name,
  title,
  msg,
  value,
  handleChange,
  inputRef,
  wrapperCSS,
  labelCSS,
  inputCSS,
  inputClassName,
  ...rest
}: OlderFieldProps<HTMLTextAreaElement>) {
  return (
    <StyledColumn style={wrapperCSS}>
      <Label htmlFor={name} styles={labelCSS}>
        {title}
      </Label>
      {msg}
      <StyledTextArea
        {...rest}
        ref={inputRef}
        id={name}
        name={name}
        defaultValue={value}
        onChange={handleChange}
        className={inputClassName}
        style={inputCSS}
      />
    </StyledColumn>
  );
}

const StyledTextArea = styled.textarea`
  ${olderField}
  width: 100%;
  height: 200px;
`;
