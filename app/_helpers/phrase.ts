import type { PhraseId } from '__generated__/phrases';

type TranslateText = (id: PhraseId, options?: Record<string, unknown>) => string;

/** The current translator. Undefined until the settings have loaded. */
export const translator: { current?: TranslateText } = {};

/** Translates a phrase outside React components. */
export const phrase: TranslateText = (id, options) => translator.current?.(id, options) ?? '';
