/** The labels of a field, one for each place. */
export interface FieldLabels {
  input?: string;
  post?: string;
  search?: string;
  [place: string]: string | undefined;
}

/** One field of a form. The builder sends back untouched what it doesn't know. */
export interface FormField {
  /** The key of the field's value in a post; no two fields of a form share it. */
  name: string;
  type: string;
  /** One text stands in all places. */
  label?: string | FieldLabels | null;
  required?: 0 | 1;
  /** None, or 0, while the field isn't stored. */
  field_id?: number;
  form_id?: number;
  sort_index?: number;
  validation_regex?: string;
  search_rules?: string;
  /** A dropdown's choices, separated by commas, or whether a checkbox begins ticked. */
  values?: string | number;
  options?: Record<string, unknown>;
  security?: string;
  editable?: 0 | 1;
  /** Which labels stay as they are. */
  disabledLabels?: string[];
  /** Which choices stay as they are. */
  disabledValues?: string[];
  hideRequired?: boolean;
}

export interface FormRoom {
  loop_id: number;
  name: string;
  /** Relative to the content server. */
  icon?: string;
}

/** What holds for the whole form. */
export interface FormOptions {
  title_label?: string;
  mentions?: string;
  hashtags?: string;
  label?: { input?: string };
  [key: string]: unknown;
}

/** A form of posts or profiles, as the server sends and takes it. */
export interface FormDefinition {
  /** None, or 0, while the form isn't stored. */
  form_id?: number;
  name: string;
  description?: string;
  form_type_name: string;
  status?: string;
  /** The rooms that use it, sometimes as a map. */
  loops?: FormRoom[] | Record<string, FormRoom>;
  /** Some servers send an empty list where there are none. */
  options?: FormOptions | [];
  hashtag_rules?: unknown;
  fields: FormField[];
  /** "system" for a form that rooms can't choose. */
  folder_creation_permissions?: string;
  /** Goes up with each save, where the server counts them. */
  revision?: number;
}
