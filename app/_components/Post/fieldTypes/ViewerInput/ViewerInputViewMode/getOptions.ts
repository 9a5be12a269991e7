import type { AnswerOption, ViewerInputOptions } from '../viewerInputTypes';

/** The answers to choose from, as members read them or, in lists, as administrators do. */
export function getOptions({
  fieldOptions: { values = [], label, list_label },
  isListLabel = false,
}: {
  fieldOptions: ViewerInputOptions;
  isListLabel?: boolean;
}): AnswerOption[] {
  const labels = (isListLabel ? list_label : label) ?? [];
  return values.map((value, place) => ({ value, label: labels[place] ?? String(value) }));
}
