/*
 * Renders a labelled field whose text can be selected and copied but not edited. With the type
 * "password", an eye button switches the input between hidden and plain text; other types are
 * shown as text. The copy button gets value itself, so it doesn't depend on whether the field is
 * revealed. The field's right padding grows from 52px to 95px to make room for the eye.
 */
import { css } from '@emotion/react';
import { faEye } from '@fortawesome/free-solid-svg-icons/faEye';
import { faEyeSlash } from '@fortawesome/free-solid-svg-icons/faEyeSlash';
import { Glyph } from 'app/_components/Icon/Glyph';
import { bareButton } from 'app/theme/bareButton';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { useState } from 'react';
import { CopyButton } from './CopyButton';
import { StyledColumn } from './Input';
import { Label } from './Label';
import { legacyField, type Styles } from './legacyKit';

interface ReadOnlyInputProps {
  /**
   * Also the input's id, which the label points to, so it must be unique on the page.
   */
  name?: string;
  title?: string;
  value?: string;
  /** "password" hides the value until the member reveals it. */
  type?: string;
  wrapperCSS?: Styles;
  labelCSS?: Styles;
  buttonCSS?: Styles;
}

/** @deprecated A read-only value with a copy button, for the legacy screens. */
export function ReadOnlyInput({
  name,
  title,
  value = '',
  type,
  wrapperCSS,
  labelCSS,
  buttonCSS,
}: ReadOnlyInputProps) {
  const isPassword = type === 'password';
  // Starts hidden on each mount; only the eye button changes it.
  const [passwordVisible, setPasswordVisible] = useState(false);
  return (
    <StyledColumn style={wrapperCSS}>
      <Label htmlFor={name} styles={labelCSS}>
        {title}
      </Label>
      <StyledPlace>
        <StyledField
          readOnly
          id={name}
          name={name}
          value={value}
          type={isPassword && !passwordVisible ? 'password' : 'text'}
          style={{ padding: isPassword ? '8px 95px 8px 8px' : '2px 52px 2px 2px' }}
        />
        {isPassword && (
          <StyledEye
            type="button"
            title={passwordVisible ? 'hide password' : 'show password'}
            onClick={() => setPasswordVisible(!passwordVisible)}
          >
            <Glyph icon={passwordVisible ? faEyeSlash : faEye} />
          </StyledEye>
        )}
        <CopyButton text={value} styles={buttonCSS} />
      </StyledPlace>
    </StyledColumn>
  );
}

/**
 * The positioned parent from which the eye button's offsets are measured.
 */
const StyledPlace = styled.div`
  position: relative;
  display: flex;
  flex-direction: column;
  width: 100%;
`;

const StyledField = styled.input`
  ${legacyField}
  height: 40px;
  ${({ theme }) => css`
    border-color: ${theme.color.neutral[200]};
    background: ${theme.color.neutral[50]};
    color: ${theme.color.neutral[600]};
  `}
`;

/**
 * With 6px of padding on both sides and an icon of about 16px, it covers roughly 62px to 90px from
 * the right edge, which fits into the field's 95px.
 */
const StyledEye = styled.button`
  ${bareButton}
  position: absolute;
  top: 6px;
  right: 62px;
  display: flex;
  padding: 6px;
  color: ${({ theme }) => theme.color.neutral[600]};
  font-size: 1rem;
  ${innerFocusRing}
`;
