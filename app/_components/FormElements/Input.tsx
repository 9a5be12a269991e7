import styled from 'app/theme/styled';
import type { ChangeEventHandler, KeyboardEventHandler, ReactNode, Ref } from 'react';
import { Label } from './Label';
import { olderField, type Styles } from './olderKit';

export interface OlderFieldProps<Field extends HTMLElement> {
  name?: string;
  title?: ReactNode;
  /** A hint or an error, above the field. */
  msg?: ReactNode;
  /** The first text; the field keeps what is typed. */
  value?: string;
  handleChange?: ChangeEventHandler<Field>;
  placeholder?: string;
  inputRef?: Ref<Field>;
  disabled?: boolean;
  wrapperCSS?: Styles;
  labelCSS?: Styles;
  inputCSS?: Styles;
  inputClassName?: string;
}

interface InputProps extends OlderFieldProps<HTMLInputElement> {
  required?: boolean;
  hideLabel?: boolean;
  type?: string;
  accept?: string;
  onKeyPress?: KeyboardEventHandler;
  autoComplete?: string;
}

/** The one-line field of the older screens. */
export function Input({
  name,
  title,
  required,
  hideLabel,
  msg,
  type,
  value,
  handleChange,
  inputRef,
  wrapperCSS,
  labelCSS,
  inputCSS,
  inputClassName,
  ...rest
}: InputProps) {
  return (
    <StyledColumn style={wrapperCSS}>
      {!hideLabel && (
        <Label htmlFor={name} styles={labelCSS}>
          {title}
          {required && <StyledRequired>*</StyledRequired>}
        </Label>
      )}
      {msg}
      <StyledInput
        {...rest}
        ref={inputRef}
        id={name}
        name={name}
        type={type}
        defaultValue={value}
        onChange={handleChange}
        className={inputClassName}
        style={inputCSS}
      />
    </StyledColumn>
  );
}

export const StyledColumn = styled.div`
  display: flex;
  flex-direction: column;
  width: 100%;
  margin-bottom: 10px;
`;

const StyledRequired = styled.span`
  color: red;
`;

const StyledInput = styled.input`
  ${olderField}
  height: 32px;
`;
