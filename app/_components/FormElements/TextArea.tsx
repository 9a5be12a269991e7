import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { type OlderFieldProps, StyledColumn } from './Input';
import { Label } from './Label';
import { GREY } from './olderKit';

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
  box-sizing: border-box;
  width: 100%;
  height: 200px;
  padding: 8px;
  border: 3px solid ${GREY};
  border-radius: 3px;
  font: inherit;
  font-size: 1rem;
  ${innerFocusRing}
  &:disabled {
    background: ${GREY};
  }
`;
