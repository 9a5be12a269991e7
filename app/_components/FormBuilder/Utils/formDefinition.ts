/** A field's labels for different places. */
export interface FieldLabels {
  input?: string;
  post?: string;
  search?: string;
  [place: string]: string | undefined;
}

/** A field of a form. The builder returns unknown properties unchanged. */
export interface FormField {
  /** The key of the field's value in a post. Unique in a form. */
  name: string;
  type: string;
  /** A single text is used in all places. */
  label?: string | FieldLabels | null;
  required?: 0 | 1;
  /** Undefined or 0 until the field is saved. */
  field_id?: number;
  form_id?: number;
  sort_index?: number;
  validation_regex?: string;
  search_rules?: string;
  /** A dropdown's options, separated by commas, or whether a checkbox is checked by default. */
  values?: string | number;
  options?: Record<string, unknown>;
  security?: string;
  editable?: 0 | 1;
  /** Labels that can't be changed. */
  disabledLabels?: string[];
  /** Options that can't be changed. */
  disabledValues?: string[];
  hideRequired?: boolean;
}

export interface FormRoom {
  loop_id: number;
  name: string;
  /** Relative to the file server. */
  icon?: string;
}

/** Options of the whole form. */
export interface FormOptions {
  title_label?: string;
  mentions?: string;
  hashtags?: string;
  label?: { input?: string };
  [key: string]: unknown;
}

/** A form for posts or profiles, in the server's format. */
export interface FormDefinition {
  /** Undefined or 0 until the form is saved. */
  form_id?: number;
  name: string;
  description?: string;
  form_type_name: string;
  status?: string;
  /** The rooms that use the form. Some servers send an object instead of a list. */
  loops?: FormRoom[] | Record<string, FormRoom>;
  /** Some servers send an empty list instead of an object. */
  options?: FormOptions | [];
  hashtag_rules?: unknown;
  fields: FormField[];
  /** "system" for a form that rooms can't use. */
  folder_creation_permissions?: string;
  /** Incremented with each save, if the server supports it. */
  revision?: number;
}
