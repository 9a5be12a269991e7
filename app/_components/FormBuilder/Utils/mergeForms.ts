import { phrase } from 'app/_helpers/phrase';
import { isEqual, omit, sortBy } from 'es-toolkit';
import { generateName } from './fieldNames';
import type { FormDefinition, FormField } from './formDefinition';
import { optionsOf } from './formPayload';

/** A stored form with an administrator's edits. */
export interface EditedForm extends FormDefinition {
  form_id: number;
  remove_fields: number[];
}

/**
 * Merges the edits made since the form was `opened` into the `stored` form, which somebody else may have changed.
 * Where both changed the same property, the edit wins and `replaced` names it.
 */
export function mergeForms(opened: FormDefinition, edited: EditedForm, stored: FormDefinition) {
  const mine = { ...edited, fields: edited.fields.map((field) => withStoredId(field, stored)) };
  const replaced = new Set<string>();
  const choose = <Value>(label: string, before: Value, wanted: Value, now: Value) => {
    if (isEqual(wanted, before)) return now;
    if (!isEqual(now, before) && !isEqual(now, wanted)) replaced.add(label);
    return wanted;
  };

  const added = stored.fields.filter(({ field_id }) => !find(opened, field_id) && !find(mine, field_id));
  const fields = mine.fields.flatMap((field) => {
    const before = find(opened, field.field_id);
    if (!before) return field;
    return (
      choose(field.name, settingsOf(before), settingsOf(field), settingsOf(find(stored, field.field_id))) ??
      []
    );
  });
  for (const id of mine.remove_fields) {
    const now = find(stored, id);
    if (now && !isEqual(settingsOf(now), settingsOf(find(opened, id)))) replaced.add(now.name);
  }

  const orderOf = (form: FormDefinition) =>
    form.fields
      .map(({ field_id }) => field_id)
      .filter((id) => [opened, mine, stored].every((other) => find(other, id)));
  const haveTheyMoved = !isEqual(orderOf(opened), orderOf(stored));
  const haveIMoved = !isEqual(orderOf(opened), orderOf(mine));
  if (haveTheyMoved && haveIMoved && !isEqual(orderOf(mine), orderOf(stored))) {
    replaced.add(phrase('order_of_fields'));
  }
  const placeOf = ({ field_id }: FormField) => {
    const index = stored.fields.findIndex((field) => field.field_id === field_id);
    return index < 0 ? stored.fields.length : index;
  };
  const all = withOwnNames([...fields, ...added], stored);

  const [before, wanted, now] = [optionsOf(opened), optionsOf(mine), optionsOf(stored)];
  const options = Object.keys({ ...now, ...wanted }).map((key) => [
    key,
    choose(phrase('additional_form_options'), before[key] ?? '', wanted[key] ?? '', now[key] ?? ''),
  ]);
  const form: EditedForm = {
    ...mine,
    name: choose(phrase('form_name'), opened.name, mine.name, stored.name),
    description: choose(phrase('form_description'), opened.description, mine.description, stored.description),
    options: Object.fromEntries(options),
    fields: (haveTheyMoved && !haveIMoved ? sortBy(all, [placeOf]) : all).map(inPlace),
  };
  return { form, replaced: [...replaced] };
}

/** Two administrators may have given the same name to different fields. The one that isn't stored yet gets a number. */
function withOwnNames(fields: FormField[], stored: FormDefinition) {
  const isStored = ({ field_id, name }: FormField) => find(stored, field_id)?.name === name;
  const taken = fields.filter(isStored).map(({ name }) => name);
  const wanted = fields.map(({ name }) => name);
  return fields.map((field) => {
    if (isStored(field)) return field;
    const name = taken.includes(field.name) ? generateName(field.name, [...taken, ...wanted]) : field.name;
    taken.push(name);
    return { ...field, name };
  });
}

/** New fields have no id yet. */
const find = ({ fields }: FormDefinition, id?: number) =>
  id ? fields.find(({ field_id }) => field_id === id) : undefined;

/** If only the response to an earlier save was lost, the new field is stored already. */
function withStoredId(field: FormField, { fields }: FormDefinition): FormField {
  const draftId = field.options?.draft_id;
  if (field.field_id || !draftId) return field;
  return { ...field, field_id: fields.find(({ options }) => options?.draft_id === draftId)?.field_id };
}

/** The position changes whenever another field is added or moved. */
const settingsOf = (field?: FormField) => field && omit(field, ['sort_index']);

const inPlace = (field: FormField, sort_index: number): FormField => ({ ...field, sort_index });
