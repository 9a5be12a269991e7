import type { FormField } from 'app/graphql/hooks/forms/getForm';

/** The props of every field type. */
export interface PostFieldProps {
  id: number;
  name: string;
  label: FieldLabel;
  options?: unknown;
  values?: string | null;
  required: boolean;
  padded: boolean;
  /** The saved value in the type's own format, or null. */
  savedValue: unknown;
  /** The initial value of a new post. */
  preFilledValue: unknown;
  /** The member's changes, in the format that `onChange` takes. Undefined if there are none. */
  editedValue: unknown;
  onChange: (value: unknown) => void;
  /** Sets a default value, which doesn't count as an edit by the member. */
  onDefault: (value: unknown) => void;
  /** Whether the form has a response field, so that reminders make sense. */
  showReminders: boolean;
}

export type FieldLabel = Partial<FormField['label']>;

/** Returns a field's options, or an empty object. */
export const readOptions = (options: unknown) => (options ?? {}) as Record<string, unknown>;

/** The initial text: the edited one first, then the saved one, then the pre-filled one. */
export function startingText({
  editedValue,
  savedValue,
  preFilledValue,
}: Partial<Pick<PostFieldProps, 'editedValue' | 'savedValue' | 'preFilledValue'>>) {
  return String(editedValue ?? (savedValue || preFilledValue || ''));
}
