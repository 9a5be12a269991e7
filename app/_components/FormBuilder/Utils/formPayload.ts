import type { FormDefinition, FormField, FormOptions } from './formDefinition';

/** A stored form with all that the builder reads; servers leave out what a form doesn't have. */
export const asForm = (stored: Partial<FormDefinition>): FormDefinition => ({
  ...stored,
  name: stored.name ?? '',
  description: stored.description ?? '',
  form_type_name: stored.form_type_name ?? '',
  fields: stored.fields ?? [],
});

/** Some servers send an empty list in place of an empty record. */
export const optionsOf = ({ options }: Pick<FormDefinition, 'options'>): FormOptions =>
  Array.isArray(options) ? {} : (options ?? {});

export const roomsOf = ({ loops }: Pick<FormDefinition, 'loops'>) => Object.values(loops ?? []);

/** What a save sends: of the stored form only what the server needs back. */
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

/** The title isn't among the fields: its label stands in the form's options. */
export const titleField = (title: string | undefined): FormField => ({
  name: 'title',
  type: 'title',
  label: { input: title || 'Title' },
});

/** The fields as authors see them. Profiles have no title; old forms have its label in another place. */
export function withTitle(form: FormDefinition) {
  const { label, title_label } = optionsOf(form);
  const title = titleField(label ? label.input : title_label);
  return form.form_type_name === 'profile' ? form.fields : [title, ...form.fields];
}

/** A new form, as a change of what an earlier save has `made` of it. */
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

/** As a field of another form. */
export const asNewField = ({ form_id: _, field_id: __, ...field }: FormField): FormField => field;
