/*
 * Answers the queries for one form and for the list of forms, passing each row through
 * `formRecord`, and attaches the form builder's routes. A form with the status 'deleted' is left
 * out of the list, but can still be fetched by its id.
 */
import { type Context, refuse } from '../../context';
import type { Domain } from '../../domain';
import { formBuilderRoutes } from './builder';
import { formRecord } from './records';
import type { Form } from './tables';

export const forms: Domain = {
  queries: {
    getForm: ({ formId }: { formId: number }, { database }: Context) => {
      const form = database.one<Form>('SELECT * FROM forms WHERE id = ?', formId);
      return form ? formRecord(form, database) : refuse('This form no longer exists.');
    },
    getForms: (_: unknown, { database }: Context) =>
      database
        .all<Form>("SELECT * FROM forms WHERE status != 'deleted' ORDER BY name")
        .map((form) => formRecord(form, database)),
  },
  routes: formBuilderRoutes,
};
