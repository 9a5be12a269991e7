/*
 * Shows the label of the chosen option on a button and opens a menu to change it. A choice comes
 * from the menu or from typing on the button, and both ways go through the same function, which
 * closes the menu, stores the value and reports it. The value from the caller takes precedence
 * over the stored one. A transparent input mirrors the value for the surrounding form.
 */
import { css } from '@emotion/react';
import { faAngleDown } from '@fortawesome/free-solid-svg-icons/faAngleDown';
import { Glyph } from 'app/_components/Icon/Glyph';
import { bareButton } from 'app/theme/bareButton';
import styled from 'app/theme/styled';
import { type ButtonHTMLAttributes, type KeyboardEvent, useId, useState } from 'react';
import { SelectMenu } from './SelectMenu';
import type { SelectOption } from './selectOption';
import { useTypeahead } from './useTypeahead';
import type { FramedControlProps } from './withWrapper';

type Value = SelectOption['value'];

type SelectProps = Omit<
  ButtonHTMLAttributes<HTMLButtonElement>,
  keyof FramedControlProps | 'children' | 'defaultValue' | 'onChange' | 'value'
> &
  FramedControlProps & {
    options?: readonly SelectOption[];
    /**
     * While this is null or undefined, the field uses the value it stores itself.
     */
    value?: Value;
    defaultValue?: Value;
    /** The event's target has the value of the selected option. */
    onChange?: (event: { target: { value: Value; name?: string } }) => void;
  };

/** A select field. Its menu is only mounted while it is open, since most are never opened. */
export function Select({
  options = [],
  value,
  defaultValue = '',
  onChange,
  name,
  required = false,
  label: _label,
  onError: _onError,
  'aria-labelledby': labelId,
  ...field
}: SelectProps) {
  const menuId = useId();
  // Starts with the default and follows each new choice, but only counts while the caller passes
  // no `value`.
  const [own, setOwn] = useState(defaultValue);
  // Holds the button while the menu is open and null while it is closed, so it is both the menu's
  // anchor and the open flag.
  const [anchor, setAnchor] = useState<HTMLElement | null>(null);
  // The options may load after the value.
  const chosen = options.find((option) => option.value === (value ?? own));
  const findTyped = useTypeahead(options, chosen);

  // Closes the menu first, so that selecting the current option again also closes it, but without
  // reporting a change.
  const choose = (option: SelectOption) => {
    setAnchor(null);
    if (option === chosen) return;
    setOwn(option.value);
    // Only the parts of a change event that callers may read: the value keeps its own type instead
    // of becoming text as in a DOM event.
    onChange?.({ target: { value: option.value, name } });
  };
  const onKeyDown = (event: KeyboardEvent<HTMLElement>) => {
    // Key combinations stay with the browser, so Ctrl+R does not search for an option starting
    // with "r".
    if (event.altKey || event.ctrlKey || event.metaKey) return;
    if (event.key === 'ArrowDown' || event.key === 'ArrowUp') {
      // Otherwise the arrow key would also scroll the page.
      event.preventDefault();
      setAnchor(event.currentTarget);
    } else if (event.key.length === 1 && event.key !== ' ') {
      const typed = findTyped(event.key, event.timeStamp);
      // Typing selects the match directly and does not need the menu. Without a match, the value
      // stays.
      if (typed) choose(typed);
    }
  };
  return (
    <StyledPlace>
      <StyledBox
        type="button"
        role="combobox"
        aria-haspopup="listbox"
        aria-expanded={anchor !== null}
        aria-controls={anchor ? menuId : undefined}
        aria-labelledby={labelId}
        aria-required={required || undefined}
        onClick={(event) => setAnchor(event.currentTarget)}
        onKeyDown={onKeyDown}
        {...field}
      >
        <StyledText>{chosen?.label}</StyledText>
        <Glyph icon={faAngleDown} />
      </StyledBox>
      {(name || required) && (
        // A hidden input, so that the surrounding form can validate and submit the value.
        <StyledFormValue
          aria-hidden
          tabIndex={-1}
          name={name}
          value={chosen?.value ?? ''}
          required={required}
          disabled={field.disabled}
          onChange={() => undefined}
        />
      )}
      {anchor && (
        <SelectMenu
          id={menuId}
          {...{ anchor, options, chosen }}
          label={field['aria-label']}
          labelId={labelId}
          onChoose={choose}
          onClose={() => setAnchor(null)}
        />
      )}
    </StyledPlace>
  );
}

/**
 * The containing block for the form input, which is positioned absolutely.
 */
const StyledPlace = styled.div`
  position: relative;
`;

/**
 * The outline also depends on `aria-expanded`, so it stays while the menu is open even if the
 * button does not have the focus.
 */
const StyledBox = styled.button`
  ${bareButton}
  display: flex;
  align-items: center;
  gap: 0.5rem;
  box-sizing: border-box;
  width: 100%;
  height: 2.5rem;
  padding-inline: 0.625rem 0.375rem;
  border-radius: 0.375rem;
  text-align: start;
  ${({ theme }) => css`
    border: 2px solid ${theme.color.neutral[200]};
    background: ${theme.color.neutral[50]};
    color: ${theme.color.neutral[600]};
    font: 600 0.875rem / 1.25rem ${theme.font.family};
    &:hover:enabled {
      background: ${theme.color.neutral[200]};
    }
    &:focus,
    &[aria-expanded='true'] {
      outline: 2px solid ${theme.color.accentText};
      outline-offset: 4px;
    }
  `}
  &[aria-invalid='true'] {
    border-color: ${({ theme }) => theme.color.accentText};
  }
  &:disabled {
    opacity: 0.7;
    cursor: default;
  }
  svg {
    flex: none;
    font-size: 1.25rem;
    transition: transform 0.1s;
  }
  &[aria-expanded='true'] svg {
    transform: rotate(180deg);
  }
`;

/**
 * Hiding the overflow also lets this flex item shrink below the width of its text, which the
 * ellipsis needs.
 */
const StyledText = styled.span`
  flex: 1;
  overflow: hidden;
  white-space: nowrap;
  text-overflow: ellipsis;
`;

/**
 * Invisible through its opacity and not through `display: none`, because a browser can only show
 * its validation message on a rendered input. It lies along the bottom edge of the field and lets
 * clicks through.
 */
const StyledFormValue = styled.input`
  position: absolute;
  inset: auto 0 0;
  opacity: 0;
  pointer-events: none;
`;
