/*
 * Lists the font sizes as menu items. A click closes the popup, then runs the command with the
 * size in pixels: "18" becomes "18px".
 */
import type { PopupProps } from 'app/_components/FormElements/RichTextEditor/toolbar/Command';
import { StyledMenuItem } from './menuElements';

const SIZES = ['14', '18', '24'];

export function FontSizePopup({ engine, close, fontSizes = SIZES }: PopupProps) {
  return fontSizes.map((size) => (
    <StyledMenuItem
      key={size}
      type="button"
      onClick={() => {
        close();
        engine.run('fontsize', `${size}px`);
      }}
    >
      {size}
    </StyledMenuItem>
  ));
}
