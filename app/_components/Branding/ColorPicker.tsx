/*
 * Lets a member edit a color as text or with a visual picker in a popover. Both ways pass a string
 * through createColor and hand the resulting ColorValue to onChange. The parent owns that value
 * and has to pass it back, or the field won't change. The only state kept here is the element that
 * the popover is attached to.
 */
import 'app/theme/kitTheme';
import Popover from '@mui/material/Popover';
import { Error as ErrorBox } from 'app/_components/elements/Error/Error';
import { Input } from 'app/_components/FormElements';
import { useCloseOnBack } from 'app/_helpers/router/leaveBlockers';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { type ReactNode, useState } from 'react';
import { HexColorPicker } from 'react-colorful';
import { type ColorValue, createColor } from './colorValue';

interface ColorPickerProps {
  label: ReactNode;
  value: ColorValue;
  onChange: (color: ColorValue) => void;
}

export function ColorPicker({ label, value, onChange }: ColorPickerProps) {
  // Doubles as the open state: the popover is open exactly while there is an anchor.
  const [anchor, setAnchor] = useState<HTMLElement | null>(null);
  useCloseOnBack(() => setAnchor(null), anchor !== null);
  const choose = useTranslate({ id: 'choose_color' });
  // The text is kept as typed, even if invalid. "#12" stays in the field with an error, so the
  // member can go on typing.
  const change = (text: string) => onChange(createColor(text));
  // An invalid text has an empty hex, which would give a bare "#". Undefined leaves the swatch
  // without a background instead. For "#0AF" the color is #00aaff.
  const color = value.error ? undefined : `#${value.hex}`;
  return (
    <div>
      <Input
        label={label}
        value={value.text}
        aria-invalid={value.error !== undefined}
        onChange={({ target }) => change(target.value)}
        leftAdornment={
          <StyledSwatch
            type="button"
            title={choose}
            aria-label={choose}
            style={{ background: color }}
            onClick={({ currentTarget }) => setAnchor(currentTarget)}
          />
        }
      />
      {value.error && <StyledError error={{ message: <Translate id={value.error} /> }} />}
      <Popover
        open={anchor !== null}
        anchorEl={anchor}
        anchorOrigin={{ vertical: 'bottom', horizontal: 'left' }}
        onClose={() => setAnchor(null)}
      >
        <HexColorPicker color={color} onChange={change} />
      </Popover>
    </div>
  );
}

const StyledSwatch = styled.button`
  width: 1.75rem;
  height: 1.75rem;
  margin-inline: 0.375rem 0.25rem;
  padding: 0;
  border: 2px solid ${({ theme }) => theme.color.neutral[400]};
  border-radius: 0.375rem;
  background: none;
  cursor: pointer;
  ${focusRing}
`;

const StyledError = styled(ErrorBox)`
  max-width: 100%;
  margin: 0.5rem 0 0;
`;
