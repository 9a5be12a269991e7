import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import type { ComponentType } from 'react';
import type { Engine } from '../engine/createEngine';

/** What popups offer in place of the usual. */
export interface PopupChoices {
  /** In pixels. */
  fontSizes?: readonly string[];
  /** By their names, three to a row. */
  textColors?: Record<string, string>;
}

export interface PopupProps extends PopupChoices {
  engine: Engine;
  close: () => void;
}

/** What a button of the toolbar does. */
export interface Command {
  title: string;
  /** An icon, or a few characters in its place. */
  icon: IconDefinition | string;
  run?: (engine: Engine) => void;
  /** Opens at the button, in place of doing something at once. */
  Popup?: ComponentType<PopupProps>;
  /** The browser's name for the format, by which the button shows that the caret stands in it. */
  format?: string;
}
