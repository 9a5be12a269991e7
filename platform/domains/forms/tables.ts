/**
 * Describes the rows of the `forms` and `form_fields` tables as queries return them. `options`,
 * `label` and `builder` hold JSON text that has to be parsed on reading, and flags are 0 or 1.
 */
export interface Form {
  id: number;
  name: string;
  type: string;
  description: string;
  status: string;
  options: string;
  permissions: '' | 'system';
  revision: number;
}

export interface FormField {
  id: number;
  form_id: number;
  position: number;
  name: string;
  type: string;
  label: string;
  required: 0 | 1;
  editable: 0 | 1;
  choices: string | null;
  options: string;
  validation_regex: string;
  search_rules: string;
  security: 'all' | 'owners_only';
  builder: string;
}
