/*
 * Lets the member pick a neutral palette by name and draws its steps as labeled bars. The palette
 * itself lives in the page's context, while the name of the selected option is local state. What
 * the page held when this component was mounted is remembered, since a custom palette can't be
 * computed from its name.
 */
import { Select } from 'app/_components/FormElements';
import styled from 'app/theme/styled';
import { readableOn } from 'app/theme/textColors';
import { T5 } from 'app/theme/typography';
import { useState } from 'react';
import { useBrandingPageContext } from './BrandingPageContext';
import { getHueNeutralPalette, getSelectedColorFromNeutralPalette, OPTIONS } from './neutralPalettes';

/** Selects the palette of neutral colors: grays, or a scale of one hue. */
export function NeutralColorsSelectors() {
  const { customNeutralPalette, setCustomNeutralPalette } = useBrandingPageContext();
  // The initializer runs once per mount, so later choices don't replace the remembered palette.
  const [atFirst] = useState(() => ({
    option: getSelectedColorFromNeutralPalette(customNeutralPalette),
    palette: customNeutralPalette,
  }));
  const [chosen, setChosen] = useState(atFirst.option);
  // If the page started with a custom palette, choosing red and then custom brings the very same
  // object back. The other options are built from their name.
  const choose = (option: string) => {
    setChosen(option);
    // A custom palette isn't among the options, so it is restored from the initial value.
    setCustomNeutralPalette(option === atFirst.option ? atFirst.palette : getHueNeutralPalette(option));
  };
  return (
    <StyledRow>
      <Select
        fullWidth
        label="Select neutral palette"
        options={OPTIONS}
        value={chosen}
        onChange={({ target }) => choose(String(target.value))}
      />
      <StyledBars>
        {Object.entries(customNeutralPalette).map(([step, color]) => (
          <StyledBar
            key={step}
            style={{
              background: color,
              borderColor: customNeutralPalette[600],
              color: readableOn([color], customNeutralPalette[Number(step) > 300 ? 50 : 600]),
            }}
          >
            <T5>{step}</T5>
          </StyledBar>
        ))}
      </StyledBars>
    </StyledRow>
  );
}

/**
 * The bars stand beside the selector, and below it on narrow screens.
 */
const StyledRow = styled.div`
  display: flex;
  gap: 1rem;
  @media ${({ theme }) => theme.mediaBreakpoints.mobile} {
    flex-direction: column;
  }
`;

const StyledBars = styled.div`
  flex: none;
  width: 10rem;
  max-width: 100%;
`;

/**
 * Adjacent bars share one border line. Its color is set inline from the palette, as is the text
 * color: steps up to 300 pass step 600 to readableOn, and the darker ones from 400 pass step 50.
 */
const StyledBar = styled.div`
  padding: 0.125rem 0.5rem;
  border: 1px solid;
  text-align: end;
  & + & {
    border-top: none;
  }
`;
