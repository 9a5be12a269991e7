import type { ChangeEventHandler } from 'react';
import type { Choice } from './ButtonToggles';
import { Container } from './Container';
import { Label } from './Label';
import type { Styles } from './legacyKit';

interface RadiosProps {
  name: string;
  options: readonly Choice[];
  /** The value of the selected option. */
  checked: string;
  /** Creates the change handler of each option. */
  handleChange: (value: string) => ChangeEventHandler<HTMLInputElement>;
  styles?: Styles;
  itemStyles?: Styles;
}

/** @deprecated The radio buttons of the legacy screens. */
export function Radios({ name, options, checked, handleChange, styles, itemStyles }: RadiosProps) {
  return (
    <Container role="radiogroup" noShadow styles={{ background: 'inherit', ...styles }}>
      {options.map(({ value, label }) => (
        <Label key={value} styles={{ display: 'block', ...itemStyles }}>
          <input type="radio" name={name} checked={value === checked} onChange={handleChange(value)} />
          {label}
        </Label>
      ))}
    </Container>
  );
}
