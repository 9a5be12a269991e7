/*
 * Checks the form builder's pure helpers: field names, the encoding of dropdown options, the
 * merging of two administrators' edits, and the requirements of form types. Merge cases are
 * written as short strings of `id:name` entries, which `form` turns into a form. The merged fields
 * are printed in the same notation, so one comparison covers ids, names and order.
 */
import { translator } from 'app/_helpers/phrase';
import { beforeAll, expect, test } from 'vitest';
import { readChoices, writeChoices } from './dropdownChoices';
import { findFormType } from './FormTypeTemplate';
import { checkNameSuggestion, generateName } from './fieldNames';
import type { FormDefinition, FormField } from './formDefinition';
import { mergeForms } from './mergeForms';
import { requirementsCheck } from './requirements';

// Phrases come back as their ids, so the label 'form_name' expected below doesn't depend on a
// language.
beforeAll(() => {
  translator.current = (id) => id;
});

// A number replaces whatever follows the last underscore. 'body' becomes 'body_1', which is taken,
// too, and then 'body_2', while 'due_date' loses its 'date' and becomes 'due_1'.
test('a field gets a unique name that the server accepts', () => {
  const taken = ['body', 'body_1', 'type_field', 'due_date'];
  expect(['body', 'due_date', 'input'].map((name) => generateName(name, taken))).toEqual([
    'body_2',
    'due_1',
    'input',
  ]);
  // 'type' is reserved and 'type_field' is taken, so it ends as 'type_1'. '3.5' and the empty text
  // both read as numbers and get the suffix. '?!' has no usable character and is returned as
  // typed.
  const typed = {
    'Due Date!': 'DueDate',
    Title: 'Title',
    'title ': 'title_field',
    type: 'type_1',
    '3.5': '35_field',
    '': '_field',
    '?!': '?!',
    constructor: 'constructor_field',
  };
  for (const [name, stored] of Object.entries(typed)) expect(checkNameSuggestion(name, taken)).toBe(stored);
});

test('readChoices restores what writeChoices encoded, including special characters', () => {
  // The comma in the second text must not split it: it is stored as %2C. Dots and parentheses
  // survive the URI encoding, so they get a backslash instead.
  const texts = ['', 'Smith, Mr. (Jr)', '100% \\ 5', "it's [a] *star*", '½ – ja'];
  expect(readChoices(writeChoices(texts))).toEqual(texts);
  expect(writeChoices(['Mr. (x)'])).toBe('Mr\\.%20\\(x\\)');
  // Lists that were stored without encoding stay readable.
  expect(readChoices('not started,in progress')).toEqual(['not started', 'in progress']);
});

const form = (names: string, changes: Partial<FormDefinition> = {}): FormDefinition => ({
  form_id: 1,
  name: 'Repairs',
  description: '',
  form_type_name: 'custom',
  options: {},
  fields: names
    .split(' ')
    .filter(Boolean)
    .map((entry) => {
      // ':new' has an empty id, which becomes 0 and then undefined, as in a field that was never
      // saved.
      const [id, name = ''] = entry.split(':');
      return { field_id: Number(id) || undefined, name, type: 'input' };
    }),
  ...changes,
});

// Each row has a title, the form as opened, my edit, the stored form, the expected result and the
// labels reported as replaced.
test.each([
  ['edits to different fields are both kept', '1:a 2:b', '1:mine 2:b', '1:a 2:theirs', '1:mine 2:theirs', []],
  [
    'of two added fields with the same name, the unsaved one is renamed',
    '1:a',
    '1:a :new',
    '1:a 3:new',
    '1:a 0:new_1 3:new',
    [],
  ],
  [
    'a renamed field gets a name that no other field has',
    '1:a',
    '1:a :new :new_1',
    '1:a 3:new',
    '1:a 0:new_2 0:new_1 3:new',
    [],
  ],
  [
    'if both rename a field to the same name, the saved field keeps it',
    '1:a 2:b',
    '1:new 2:b',
    '1:a 2:new',
    '1:new_1 2:new',
    [],
  ],
  ['an unedited field that the other administrator removed is gone', '1:a 2:b', '1:a 2:b', '1:a', '1:a', []],
  [
    'a field that one removed and the other edited is kept and reported',
    '1:a 2:b',
    '1:a 2:mine',
    '1:a',
    '1:a 2:mine',
    ['mine'],
  ],
  [
    'the saved order applies if only the other administrator moved fields',
    '1:a 2:b',
    '1:mine 2:b',
    '2:b 1:a',
    '2:b 1:mine',
    [],
  ],
  [
    'a field that both renamed keeps the newer name and is reported',
    '1:a',
    '1:mine',
    '1:theirs',
    '1:mine',
    ['mine'],
  ],
])('mergeForms with the edits of two administrators: %s', (_, opened, mine, stored, result, replaced) => {
  const merged = mergeForms(form(opened), { ...form(mine), form_id: 1, remove_fields: [] }, form(stored));
  // Unsaved fields are printed with the id 0, as in '0:new_1'.
  expect(merged.form.fields.map(({ field_id = 0, name }) => `${field_id}:${name}`).join(' ')).toBe(result);
  expect(merged.replaced).toEqual(replaced);
});

// Both sides changed the name, so mine wins and is reported. Only the stored form has a new
// description, which is kept silently. Field 2 was renamed by the other side before its removal,
// hence 'theirs'.
test('mergeForms also merges the settings of the form, and reports an edit to a removed field', () => {
  const opened = form('1:a 2:b', { options: { mentions: 'disable' } });
  const mine = { ...form('1:a', { name: 'Mine' }), form_id: 1, remove_fields: [2] };
  const stored = form('1:a 2:theirs', {
    name: 'Theirs',
    description: 'New',
    options: { mentions: 'disable' },
  });
  const merged = mergeForms(
    opened,
    { ...mine, options: { hashtags: 'disable', mentions: 'disable' } },
    stored,
  );
  expect(merged.form).toMatchObject({
    name: 'Mine',
    description: 'New',
    options: { hashtags: 'disable', mentions: 'disable' },
  });
  expect(merged.replaced).toEqual(['theirs', 'form_name']);
});

const without = (gone: string) => (fields: FormField[]) => fields.filter(({ name }) => name !== gone);

// In the second help desk row, 'ticket_status' exists but lacks its options, which ends the search
// for further fields. The profile row expects nothing in spite of the empty name, because a name
// is only required for types that `findFormType` knows.
test.each([
  ['discussion', (fields: FormField[]) => fields, ['title', 'formName']],
  ['custom', without('body'), ['title', 'textarea', 'formName']],
  ['help_desk', without('ticket_id'), ['title', 'ticket_id', 'formName']],
  [
    'help_desk',
    (fields: FormField[]) => without('ticket_id')(fields).map((field) => ({ ...field, values: 'Open' })),
    ['title', 'ticket_status', 'formName'],
  ],
  ['profile', without(''), []],
])('requirementsCheck lists what an unnamed form of the type %s lacks', (form_type_name, change, missing) => {
  const fields = change(findFormType(form_type_name)?.fields ?? []);
  const found = requirementsCheck({ name: '', form_type_name, fields });
  expect(found.map((rule) => ('formName' in rule ? 'formName' : (rule.name ?? rule.type)))).toEqual(missing);
});
