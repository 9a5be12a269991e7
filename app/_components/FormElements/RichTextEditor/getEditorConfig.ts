/** A group of the large toolbar. Hidden buttons open with the group's overflow toggle. */
export interface ButtonGroup {
  buttons: string[];
  buttonsVisible: number;
  align?: 'right';
}

export type Toolbar = Record<string, ButtonGroup>;

/** The layout of both toolbars. A tenant's own layout replaces both. */
export interface EditorSettings {
  allButtons: Toolbar;
  mobileButtons: { left: string[]; right: string[] };
}

export interface PluginConfig {
  emojiEnabled?: boolean;
  imageEnabled?: boolean;
}

export const DEFAULT_EDITOR_SETTINGS: EditorSettings = {
  allButtons: {
    moreText: {
      buttons: ['bold', 'italic', 'underline', 'strikeThrough', 'subscript', 'superscript'],
      buttonsVisible: 3,
    },
    moreRich: {
      buttons: ['fontSize', 'insertLink', 'insertImage', 'textColor', 'backgroundColor', 'clearFormatting'],
      buttonsVisible: 3,
    },
    moreParagraph: {
      buttons: [
        'formatOL',
        'formatUL',
        'alignLeft',
        'alignCenter',
        'alignRight',
        'alignJustify',
        'legacyIndentButton',
        'legacyOutdentButton',
      ],
      buttonsVisible: 2,
    },
    moreMisc: {
      buttons: ['html', 'emojiButton', 'undo', 'redo', 'insertHR', 'insertCodeButton', 'insertTable'],
      buttonsVisible: 2,
      align: 'right',
    },
  },
  mobileButtons: {
    left: ['bold', 'italic', 'fontSize', 'insertLink', 'insertImage', 'formatUL'],
    right: ['html'],
  },
};

/** Reads the tenant's layout. Falls back to the default if it is invalid, so that members always have a toolbar. */
export function readEditorSettings(settings: unknown): EditorSettings {
  const { allButtons, mobileButtons } = (settings ?? {}) as Partial<EditorSettings>;
  const groups = Object.values(allButtons ?? {});
  const isWhole =
    groups.length > 0 &&
    groups.every((group) => Array.isArray(group?.buttons)) &&
    Array.isArray(mobileButtons?.left) &&
    Array.isArray(mobileButtons.right);
  return allButtons && mobileButtons && isWhole ? { allButtons, mobileButtons } : DEFAULT_EDITOR_SETTINGS;
}

/** Removes disabled buttons. The group shows one button less for each visible one that was removed. */
export function filterEnabledButtons(
  buttons: string[],
  buttonsVisible: number,
  { emojiEnabled = true, imageEnabled = true }: PluginConfig,
) {
  const isEnabled = (button: string) =>
    (emojiEnabled || button !== 'emojiButton') && (imageEnabled || button !== 'insertImage');
  return {
    buttons: buttons.filter(isEnabled),
    buttonsVisible: buttons.slice(0, buttonsVisible).filter(isEnabled).length,
  };
}

/** The toolbars for a narrow and a wide editor. */
export function getToolbarButtons(pluginConfig: PluginConfig, { allButtons, mobileButtons }: EditorSettings) {
  const large: Toolbar = Object.fromEntries(
    Object.entries(allButtons).map(([key, group]) => [
      key,
      { ...group, ...filterEnabledButtons(group.buttons, group.buttonsVisible, pluginConfig) },
    ]),
  );
  const [left, right] = [mobileButtons.left, mobileButtons.right].map((buttons) =>
    filterEnabledButtons(buttons, buttons.length, pluginConfig),
  ) as [ButtonGroup, ButtonGroup];
  const shown = [...left.buttons, ...right.buttons];
  const others = Object.values(large).flatMap(({ buttons }) => buttons);
  const small: Toolbar = {
    moreLeft: left,
    moreMisc: {
      align: 'right',
      buttons: [...right.buttons, ...others.filter((button) => !shown.includes(button))],
      buttonsVisible: right.buttonsVisible,
    },
  };
  return { small, large };
}
