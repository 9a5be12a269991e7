import type { FormDefinition, FormField, FormOptions } from './formDefinition';

/** Completes a stored form with the properties that servers leave out. */
export const asForm = (stored: Partial<FormDefinition>): FormDefinition => ({
  ...stored,
  name: stored.name ?? '',
  description: stored.description ?? '',
  form_type_name: stored.form_type_name ?? '',
  fields: stored.fields ?? [],
});

/** Some servers send an empty array instead of an empty object. */
export const optionsOf = ({ options }: Pick<FormDefinition, 'options'>): FormOptions =>
  Array.isArray(options) ? {} : (options ?? {});

export const roomsOf = ({ loops }: Pick<FormDefinition, 'loops'>) => Object.values(loops ?? []);

/** The request body that saves a form: its edited values and, of the stored form, only what the server requires. */
export function toPayload(stored: FormDefinition, changed: FormDefinition): FormDefinition {
  const { name, description, form_type_name, fields } = changed;
  const options = { ...optionsOf(stored), ...optionsOf(changed) };
  if (typeof options.title_label === 'string') options.title_label = options.title_label.trim();
  return {
    ...('hashtag_rules' in stored && { hashtag_rules: stored.hashtag_rules }),
    name,
    description,
    form_type_name,
    fields,
    options,
    loops: [],
  };
}

/** The title isn't one of the fields: its label is stored in the form's options. */
export const titleField = (title: string | undefined): FormField => ({
  name: 'title',
  type: 'title',
  label: { input: title || 'Title' },
});

/**
 * The form's fields with the title in front. Profiles have no title, and older forms store its label in `label`
 * instead of `title_label`.
 */
export function withTitle(form: FormDefinition) {
  const { label, title_label } = optionsOf(form);
  const title = titleField(label ? label.input : title_label);
  return form.form_type_name === 'profile' ? form.fields : [title, ...form.fields];
}

/** Turns a new form into an edit of the one that an earlier save has created. */
export const asChange = (form: FormDefinition, made: FormDefinition) => ({
  ...form,
  fields: form.fields.map((field) => ({
    ...field,
    field_id: made.fields.find(({ name }) => name === field.name)?.field_id,
  })),
  remove_fields: made.fields
    .filter(({ name }) => !form.fields.some((field) => field.name === name))
    .map(({ field_id }) => field_id),
});

/** Copies the field for use in another form. */
export const asNewField = ({ form_id: _, field_id: __, ...field }: FormField): FormField => field;
