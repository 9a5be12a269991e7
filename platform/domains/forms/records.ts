import type { Database } from '../../database';
import type { Form, FormField } from './tables';

/** A form as clients read it with posts and profiles. */
export function formRecord(form: Form, database: Database) {
  const options = JSON.parse(form.options) as Record<string, string | undefined>;
  const isForPosts = form.type !== 'profile' && form.permissions !== 'system';
  return {
    id: form.id,
    name: form.name,
    type: form.type,
    status: form.status,
    fields: () => fieldsOf(database, form.id).map(fieldRecord),
    options: {
      disableHashtags: options.hashtags === 'disable',
      disableMentions: options.mentions === 'disable',
      titleLabel: options.title_label || 'Title',
    },
    searchable: form.type === 'profile' || isForPosts,
    canCreatePost: isForPosts,
    canCreateFolder: isForPosts,
  };
}

/** The form's fields. Form 0 returns the fields of all forms, for a search without a form. */
export function fieldsOf(database: Database, formId: number) {
  return database.all<FormField>(
    'SELECT * FROM form_fields WHERE ? IN (form_id, 0) AND NOT removed ORDER BY position',
    formId,
  );
}

/** An editor that was open while the field was renamed still sends the value under the old name. */
export const formerNamesOf = ({ builder }: Pick<FormField, 'builder'>) =>
  (JSON.parse(builder) as { formerNames?: string[] }).formerNames ?? [];

/** Finds the field by its current name, then by its former names. */
export const findField = (fields: FormField[], wanted: string) =>
  fields.find(({ name }) => name === wanted) ?? fields.find((field) => formerNamesOf(field).includes(wanted));

function fieldRecord(field: FormField) {
  return {
    id: field.id,
    status: 'visible',
    name: field.name,
    type: field.type,
    label: labelsOf(field),
    options: JSON.parse(field.options),
    editable: field.editable === 1,
    required: field.required === 1,
    values: field.choices,
    validationRegex: field.validation_regex,
    security: field.security,
    searchType: searchType(field),
  };
}

/** The field's label for each place. A label stored as a single text is used in all of them. */
export function labelsOf({ label }: Pick<FormField, 'label'>) {
  const stored = JSON.parse(label) as string | Record<string, string | undefined>;
  if (typeof stored === 'string') return { input: stored, post: stored, search: stored };
  return {
    input: stored.input,
    post: stored.post,
    search: stored.search,
    inputSearch: stored.input_search,
    buttonLabelLabel: stored.button_label_label,
  };
}

function searchType({ type, search_rules }: FormField) {
  if (search_rules !== 'range') return search_rules || 'none';
  return type === 'date' || type === 'event_datetime' ? 'dateRange' : 'inputRange';
}

/** The form of private posts. */
export function privateMessageForm(database: Database) {
  return database.one<Form>("SELECT * FROM forms WHERE permissions = 'system' AND type = 'post'") as Form;
}

export function profileForm(database: Database) {
  return database.one<Form>("SELECT * FROM forms WHERE type = 'profile'") as Form;
}
