import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import type { Engine } from 'app/_components/FormElements/RichTextEditor/engine/createEngine';
import type { ComponentType } from 'react';

/** Custom choices for the toolbar's popups. */
export interface PopupChoices {
  /** In pixels. */
  fontSizes?: readonly string[];
  /** By name, three in a row. */
  textColors?: Record<string, string>;
}

export interface PopupProps extends PopupChoices {
  engine: Engine;
  close: () => void;
}

/** A command of a toolbar button. */
export interface Command {
  title: string;
  /** An icon or a short text. */
  icon: IconDefinition | string;
  run?: (engine: Engine) => void;
  /** A popup that opens instead of running a command. */
  Popup?: ComponentType<PopupProps>;
  /** The browser's name of the format. The button is active when the caret is in it. */
  format?: string;
}
