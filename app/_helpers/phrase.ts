import type { PhraseId } from '__generated__/phrases';

type TranslateText = (id: PhraseId, options?: Record<string, unknown>) => string;

/** The running translator; empty before the settings have come. */
export const translator: { current?: TranslateText } = {};

/** A text of the tenant's phrase map, for what stands outside the page's components. */
export const phrase: TranslateText = (id, options) => translator.current?.(id, options) ?? '';
