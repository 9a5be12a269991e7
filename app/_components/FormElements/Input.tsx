/*
 * Provides the text field and the frame it is built on, which stacks a label, a hint and a
 * control. `Input` only passes its props on with its styled input as the control; the frame takes
 * out what it needs for the layout and hands the rest, such as `type` or `placeholder`, to the
 * control.
 */
import styled from 'app/theme/styled';
import type { ChangeEventHandler, ElementType, KeyboardEventHandler, ReactNode, Ref } from 'react';
import { Label } from './Label';
import { legacyField, type Styles } from './legacyKit';

export interface LegacyFieldProps<Field extends HTMLElement> {
  name?: string;
  title?: ReactNode;
  /** A hint or an error above the field. */
  msg?: ReactNode;
  /** The initial text. The field is uncontrolled. */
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

interface InputProps extends LegacyFieldProps<HTMLInputElement> {
  required?: boolean;
  hideLabel?: boolean;
  type?: string;
  accept?: string;
  onKeyPress?: KeyboardEventHandler;
  autoComplete?: string;
}

/** @deprecated The text field of the legacy screens. */
export const Input = (props: InputProps) => <LegacyField {...props} control={StyledInput} />;

interface LegacyFieldFrame<Field extends HTMLElement> extends LegacyFieldProps<Field> {
  required?: boolean;
  hideLabel?: boolean;
  /**
   * The element or component to render as the field. It has to accept a ref, `defaultValue` and
   * `onChange`.
   */
  control: ElementType;
}

/** A field with its label and hint above it. */
export function LegacyField<Field extends HTMLElement>({
  control: Control,
  name,
  title,
  required,
  hideLabel,
  msg,
  value,
  handleChange,
  inputRef,
  wrapperCSS,
  labelCSS,
  inputCSS,
  inputClassName,
  ...rest
}: LegacyFieldFrame<Field>) {
  // `name` is also the control's id, which ties the label to it, so it should be unique on the
  // page. `required` only adds the asterisk and isn't passed to the control. A later change of
  // `value` doesn't alter the text, since it is only the default.
  return (
    <StyledColumn style={wrapperCSS}>
      {!hideLabel && (
        <Label htmlFor={name} styles={labelCSS}>
          {title}
          {required && <StyledRequired>*</StyledRequired>}
        </Label>
      )}
      {msg}
      <Control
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
  ${legacyField}
  height: 32px;
`;
