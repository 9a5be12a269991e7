/*
 * Holds the working copy of a form, the ids of removed stored fields and a flag for unsaved edits
 * in one state object, so that an edit updates them together. The functions compute the next state
 * from the previous one, so several calls in the same event add up. Fields are addressed by name,
 * which therefore has to be unique in the form. The flag never returns to false here, even if an
 * edit is undone by hand.
 */
import { makeDraftId } from 'app/_helpers/makeDraftId';
import { useState } from 'react';
import type { FieldTypeEntry } from './FieldTypeTemplate';
import { generateName } from './fieldNames';
import type { FormDefinition, FormField, FormOptions } from './formDefinition';
import { optionsOf } from './formPayload';

/**
 * Numbers the fields by their place in the list, which has to be repeated after each move or
 * removal.
 */
const sorted = (fields: FormField[]) => fields.map((field, sort_index) => ({ ...field, sort_index }));

/**
 * The form being edited, which reaches the server only when it is saved. New fields have a draft id in their options,
 * because servers store all options.
 */
export function useEditedForm(stored: FormDefinition, isNew: boolean) {
  // React keeps only the first render's object. A different `stored` form passed later has no
  // effect, and neither do the draft ids made by later renders.
  const [{ form, removed, isChanged }, setWork] = useState({
    form: { ...stored, options: { ...optionsOf(stored), ...(isNew && { draft_id: makeDraftId() }) } },
    /** The ids of stored fields that were removed. */
    removed: [] as number[],
    isChanged: isNew,
  });

  // Replaces whole properties: `options` given here would drop the other options, so single ones
  // go through `setOption`.
  const change = (changes: Partial<FormDefinition> & { options?: FormOptions }) =>
    setWork((work) => ({ ...work, form: { ...work.form, ...changes }, isChanged: true }));
  const changeFields = (next: (fields: FormField[]) => FormField[]) =>
    setWork((work) => ({
      ...work,
      form: { ...work.form, fields: next(work.form.fields) },
      isChanged: true,
    }));
  const setOption = (name: string, value: string) =>
    setWork((work) => {
      const options = { ...work.form.options, [name]: value };
      return { ...work, form: { ...work.form, options }, isChanged: true };
    });

  return {
    form,
    removed,
    isChanged,
    change,
    setOption,
    // The field is returned because `form` doesn't contain it before the next render.
    addField: ({ caption: _, name, ...entry }: FieldTypeEntry): FormField => {
      const taken = form.fields.map((field) => field.name);
      const field = {
        ...entry,
        name: generateName(name, taken),
        form_id: form.form_id ?? 0,
        sort_index: form.fields.length,
        options: { ...entry.options, draft_id: makeDraftId() },
      };
      changeFields((fields) => [...fields, field]);
      return field;
    },
    /** The title isn't one of the fields: its label is stored in the form's options. */
    changeField: (name: string, changes: Partial<FormField>) => {
      const { label } = changes;
      if (name === 'title') setOption('title_label', (typeof label === 'object' && label?.input) || '');
      else
        changeFields((fields) =>
          fields.map((field) => (field.name === name ? { ...field, ...changes } : field)),
        );
    },
    moveField: (name: string, step: -1 | 1) =>
      changeFields((fields) => {
        // Moving b up in a, b, c takes it out and inserts it at 0: b, a, c. Without the lower
        // limit, the first field moved up would be inserted at -1, which counts from the end. Past
        // the end, `toSpliced` inserts at the end.
        const index = fields.findIndex((field) => field.name === name);
        const moved = fields.slice(index, index + 1);
        return sorted(fields.toSpliced(index, 1).toSpliced(Math.max(0, index + step), 0, ...moved));
      }),
    removeField: (name: string) =>
      setWork((work) => {
        // A field without an id was never saved, so there is nothing for the server to remove.
        const { field_id } = work.form.fields.find((field) => field.name === name) ?? {};
        const fields = sorted(work.form.fields.filter((field) => field.name !== name));
        return {
          form: { ...work.form, fields },
          removed: field_id ? [...work.removed, field_id] : work.removed,
          isChanged: true,
        };
      }),
  };
}
