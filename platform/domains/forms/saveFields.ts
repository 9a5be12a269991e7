import { refuse } from '../../context';
import type { Database } from '../../database';
import type { BuilderField } from './builder';
import { formerNamesOf, labelsOf } from './records';
import type { FormField } from './tables';

type StoredField = FormField & { removed: 0 | 1 };

/**
 * Saves the form builder's fields. A field that wasn't explicitly removed is kept, even if the edited copy of the
 * form didn't have it. Posts keep all values: they move to a renamed field, and those of a removed field show again
 * once a field with the same name, type and label is added.
 */
export function saveFields(database: Database, formId: number, given: BuilderField[], removedIds: number[]) {
  for (const id of removedIds) {
    database.run('UPDATE form_fields SET removed = 1 WHERE id = ? AND form_id = ?', id, formId);
  }
  const stored = database.all<StoredField>(
    'SELECT * FROM form_fields WHERE form_id = ? ORDER BY position',
    formId,
  );
  const unknown = stored.filter(
    ({ id, removed }) => !removed && !given.some(({ field_id }) => field_id === id),
  );
  checkNames([...given, ...unknown]);

  const newNames = new Map<string, string>();
  given.forEach((field, position) => {
    const before = stored.find(({ id }) => id === field.field_id);
    const namesake = stored.find(
      ({ id, name, removed }) => removed && name === field.name && id !== before?.id,
    );
    const isBack = !before && namesake?.type === field.type && isLabelled(field, namesake);
    const name = namesake && !isBack ? uniqueName(field.name, [...stored, ...given]) : field.name;
    if (before && before.name !== name) newNames.set(before.name, name);
    const id = before?.id ?? (isBack ? namesake?.id : undefined) ?? addField(database, formId);
    const formerNames = before
      ? [...formerNamesOf(before), before.name].filter((other) => other !== name)
      : [];
    writeField(database, id, { ...field, name }, position, formerNames);
  });
  unknown.forEach(({ id }, index) => {
    database.run('UPDATE form_fields SET position = ? WHERE id = ?', given.length + index, id);
  });
  if (newNames.size > 0) renameValues(database, formId, newNames);
}

/** Without this check, posts would show old values under a different label. */
function isLabelled({ label = '' }: BuilderField, stored: StoredField) {
  const [wanted, known] = [labelsOf({ label: JSON.stringify(label) }), labelsOf(stored)];
  return (['input', 'post'] as const).every(
    (labelKey) => (wanted[labelKey] ?? '') === (known[labelKey] ?? ''),
  );
}

function checkNames(fields: { name: string }[]) {
  const names = fields.map(({ name }) => name);
  const twice = names.find((name, index) => names.indexOf(name) !== index);
  if (twice !== undefined) refuse(`Two fields have the name “${twice}”.`);
  if (names.some((name) => !name || name === '__proto__')) refuse('A field has no valid name.');
}

function uniqueName(wanted: string, taken: { name: string }[]) {
  let count = 1;
  while (taken.some(({ name }) => name === `${wanted}_${count}`)) count += 1;
  return `${wanted}_${count}`;
}

const addField = (database: Database, formId: number) =>
  database.run("INSERT INTO form_fields (form_id, position, name, type) VALUES (?, 0, '', '')", formId);

function writeField(
  database: Database,
  id: number,
  field: BuilderField,
  position: number,
  formerNames: string[],
) {
  const { type, search_rules = 'none', disabledLabels, disabledValues, hideRequired } = field;
  database.run(
    `UPDATE form_fields SET removed = 0, position = ?, name = ?, type = ?, label = ?, required = ?, editable = ?,
       choices = ?, options = ?, validation_regex = ?, search_rules = ?, security = ?, builder = ? WHERE id = ?`,
    position,
    field.name,
    type,
    JSON.stringify(field.label ?? ''),
    field.required ? 1 : 0,
    field.editable === 0 ? 0 : 1,
    field.values === undefined ? null : String(field.values),
    JSON.stringify(field.options ?? {}),
    field.validation_regex ?? '`(.*)`s',
    // In the form builder, "checkbox" means several boxes; with the "checkbox" search rule it is a single one.
    type === 'checkbox' && search_rules === 'checkbox' ? 'boolean' : search_rules || 'none',
    field.security === 'owners_only' ? 'owners_only' : 'all',
    JSON.stringify({ disabledLabels, disabledValues, hideRequired, formerNames: [...new Set(formerNames)] }),
    id,
  );
}

/** Posts and profiles store values by field name. */
function renameValues(database: Database, formId: number, newNames: Map<string, string>) {
  const isProfile = database.one("SELECT 1 FROM forms WHERE id = ? AND type = 'profile'", formId);
  // There is only one profile form, so renaming applies to every member's profile.
  const [table, holder, isOfForm] = isProfile
    ? ['members', 'profile_id', '? > 0']
    : ['posts', 'post_id', 'form_id = ?'];
  const owners = database.all<{ id: number; fields: string }>(
    `SELECT id, fields FROM ${table} WHERE ${isOfForm}`,
    formId,
  );
  for (const { id, fields } of owners) {
    const entries = Object.entries(JSON.parse(fields) as Record<string, object>).map(([name, entry]) => {
      const newName = newNames.get(name);
      return newName ? [newName, { ...entry, name: newName }] : [name, entry];
    });
    database.run(
      `UPDATE ${table} SET fields = ? WHERE id = ?`,
      JSON.stringify(Object.fromEntries(entries)),
      id,
    );
  }
  const files = database.all<{ id: number; field: string }>(
    `SELECT id, field FROM attachments
     WHERE field IS NOT NULL AND ${holder} IN (SELECT id FROM ${table} WHERE ${isOfForm})`,
    formId,
  );
  for (const { id, field } of files) {
    const newName = newNames.get(field);
    if (newName) database.run('UPDATE attachments SET field = ? WHERE id = ?', newName, id);
  }
}
