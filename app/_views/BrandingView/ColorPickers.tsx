/*
 * Edits the primary color and an optional second one, both kept in the page's context. There is no
 * separate flag for the checkbox: a second color of null means that it is off.
 */
import { ColorPicker } from 'app/_components/Branding/ColorPicker';
import { createColor } from 'app/_components/Branding/colorValue';
import { Checkbox } from 'app/_components/FormElements';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { DEFAULT_PRIMARY_COLOR } from 'app/theme/defaultTheme';
import { useBrandingPageContext } from './BrandingPageContext';

export function ColorPickers() {
  // Switching the checkbox on starts from the default primary color, even if another second color
  // was there before it was switched off.
  const { primaryColor, setPrimaryColor, secondaryColor, setSecondaryColor } = useBrandingPageContext();
  return (
    <>
      <ColorPicker label={<Translate id="primary_color" />} value={primaryColor} onChange={setPrimaryColor} />
      <Checkbox
        inlineLabel
        label={<Translate id="enable_secondary_color" />}
        checked={secondaryColor !== null}
        onChange={(_event, checked) => setSecondaryColor(checked ? createColor(DEFAULT_PRIMARY_COLOR) : null)}
      />
      {secondaryColor && (
        <ColorPicker
          label={<Translate id="secondary_color" />}
          value={secondaryColor}
          onChange={setSecondaryColor}
        />
      )}
    </>
  );
}
