import type {
  AnswerOption,
  ViewerInputOptions,
} from 'app/_components/Post/fieldTypes/ViewerInput/viewerInputTypes';

/** The possible responses, with the labels for members or, in lists, for administrators. */
export function getOptions({
  fieldOptions: { values = [], label, list_label },
  isListLabel = false,
}: {
  fieldOptions: ViewerInputOptions;
  isListLabel?: boolean;
}): AnswerOption[] {
  const labels = (isListLabel ? list_label : label) ?? [];
  return values.map((value, index) => ({ value, label: labels[index] ?? String(value) }));
}
