import type { FormField } from 'app/graphql/hooks/forms/getForm';

/** What every type of field gets of its field and post. */
export interface PostFieldProps {
  id: number;
  name: string;
  label: FieldLabel;
  options?: unknown;
  values?: string | null;
  required: boolean;
  padded: boolean;
  /** What the saved post has in the field, in the type's own format; null where it has nothing. */
  savedValue: unknown;
  /** What a new post starts with. */
  preFilledValue: unknown;
  /** What the member has entered since, in the format that `onChange` takes; undefined where they changed nothing. */
  editedValue: unknown;
  onChange: (value: unknown) => void;
  /** Puts in what the form starts with; the member hasn't written anything by that. */
  onDefault: (value: unknown) => void;
  /** The form asks its readers for an answer, so there is something to remind them of. */
  showReminders: boolean;
}

export type FieldLabel = Partial<FormField['label']>;

/** Reads a field's options, whatever the form's builder stored. */
export const readOptions = (options: unknown) => (options ?? {}) as Record<string, unknown>;

/** The text to start with: the member's own first, then the saved one, then what the post was begun with. */
export function startingText({
  editedValue,
  savedValue,
  preFilledValue,
}: Partial<Pick<PostFieldProps, 'editedValue' | 'savedValue' | 'preFilledValue'>>) {
  return String(editedValue ?? (savedValue || preFilledValue || ''));
}
