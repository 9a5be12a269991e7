/*
 * Serves the form builder over REST, where forms are listed, created, changed and deleted. Changes
 * are limited to app administrators, and so is the list unless from_room_creator is given.
 * Creating and changing both end in save, which writes the settings and fields and returns the
 * form as stored, with a raised revision that the client can send along with its next change.
 * Deleting only sets a status, after which the list and the lookup by id skip the form.
 */
import type { Hono } from 'hono';
import { type Context, now, type Platform, refuse } from '../../context';
import type { Database } from '../../database';
import { forMembers } from '../../rest';
import { isAppAdmin } from '../rooms/rights';
import { fieldsOf } from './records';
import { saveFields } from './saveFields';
import type { Form, FormField } from './tables';

/** A field as the form builder reads and writes it. */
export interface BuilderField {
  name: string;
  type: string;
  label?: string | Record<string, string>;
  required?: 0 | 1;
  field_id?: number;
  validation_regex?: string;
  search_rules?: string;
  values?: string | number;
  options?: object;
  security?: FormField['security'];
  editable?: 0 | 1;
  /**
   * builderField doesn't set this, disabledValues or hideRequired by name, so they can reach the
   * client only through the JSON in the field's builder column.
   */
  disabledLabels?: string[];
  disabledValues?: string[];
  hideRequired?: boolean;
}

interface BuilderForm {
  name?: string;
  description?: string;
  form_type_name?: string;
  options?: object;
  fields?: BuilderField[];
  remove_fields?: number[];
  /** The revision of the form that the administrator edited. */
  revision?: number;
}

/**
 * The empty type is valid too; a new form gets it when none is sent.
 */
const TYPES = [
  'discussion',
  'task',
  'help_desk',
  'video',
  'policy',
  'training',
  'event',
  'event_vo',
  'pocket_listing',
  'property_sales',
  'ticketing',
  'custom',
  '',
];

export function formBuilderRoutes(app: Hono, platform: Platform) {
  app.get(
    '/form_builder/1/forms.json',
    forMembers(platform, (request, context) => {
      // Every member may create a room and choose the forms of its folders.
      if (!request.req.query('from_room_creator')) requireAdmin(context);
      const { database } = context;
      const forms = database.all<Form>("SELECT * FROM forms WHERE status != 'deleted' ORDER BY id");
      return { forms: forms.map((form) => builderRecord(form, database)), t: now() };
    }),
  );

  app.post(
    '/forms.json',
    forMembers(platform, async (request, context) => {
      requireAdmin(context);
      // The body is awaited before the transaction starts, because the transaction's callback is
      // synchronous.
      const given = await request.req.json<BuilderForm>();
      const { form_type_name: type = '', fields = [] } = given;
      if (!TYPES.includes(type)) refuse(`Forms of the type “${type}” don’t exist.`);
      return context.database.transaction(() => {
        // The row is inserted without a name just to get an id, and save fills in the rest.
        // Sharing one transaction keeps a half-made form from remaining if saving its fields
        // fails.
        const id = context.database.run('INSERT INTO forms (name, type) VALUES (?, ?)', '', type);
        // The fields of a copied form get ids of their own.
        const isNew = fields.map(({ field_id: _, ...field }) => field);
        return save(context, id, { ...given, fields: isNew });
      });
    }),
  );

  app.put(
    '/forms/:file{[0-9]+\\.json}',
    forMembers(platform, async (request, context) => {
      const form = requireForm(context, request.req.param('file'));
      const given = await request.req.json<BuilderForm>();
      // The check applies only if a revision is sent. If the administrator edited revision 4 and
      // the form loaded here is at 5, the change is refused so that it doesn't overwrite the other
      // one.
      if (given.revision !== undefined && given.revision !== form.revision)
        refuse('Someone else just changed this form. Save again to see the changes.');
      return context.database.transaction(() => save(context, form.id, given));
    }),
  );

  app.delete(
    '/forms/:file{[0-9]+\\.json}',
    forMembers(platform, (request, context) => {
      const form = requireForm(context, request.req.param('file'));
      if (form.type === 'profile' || form.permissions === 'system')
        refuse('The app needs this form, so it can’t be deleted.');
      // Rooms use a form through their folders, so a single folder with this form can block the
      // deletion.
      if (roomsWith(form, context.database).length > 0)
        refuse('This form is used by rooms, so it can’t be deleted.');
      context.database.run("UPDATE forms SET status = 'deleted' WHERE id = ?", form.id);
      return { success: true };
    }),
  );
}

function requireAdmin({ viewer }: Context) {
  if (!isAppAdmin(viewer)) refuse('Only administrators can change forms.');
}

/** Finds the form for a file name such as "5.json". */
function requireForm(context: Context, file = '') {
  requireAdmin(context);
  // parseInt stops at the dot, so "5.json" gives 5. The route pattern ensures that digits come
  // first.
  const id = Number.parseInt(file, 10);
  const form = context.database.one<Form>("SELECT * FROM forms WHERE id = ? AND status != 'deleted'", id);
  return form ?? refuse('This form no longer exists.');
}

function save({ database }: Context, id: number, given: BuilderForm) {
  // A missing name, description or options is stored as empty, not left as it was, so a change has
  // to send all of them. It relies on the caller for the access check and the transaction.
  database.run(
    'UPDATE forms SET name = ?, description = ?, options = ?, revision = revision + 1 WHERE id = ?',
    given.name ?? '',
    given.description ?? '',
    JSON.stringify(given.options ?? {}),
    id,
  );
  saveFields(database, id, given.fields ?? [], given.remove_fields ?? []);
  // The form is read again after saveFields, so that the answer holds the new revision and the
  // fields as they are now stored.
  return {
    form: builderRecord(database.one<Form>('SELECT * FROM forms WHERE id = ?', id) as Form, database),
  };
}

function builderRecord(form: Form, database: Database) {
  return {
    form_id: form.id,
    name: form.name,
    description: form.description,
    form_type_name: form.type,
    status: form.status,
    options: JSON.parse(form.options),
    folder_creation_permissions: form.permissions,
    revision: form.revision,
    loops: roomsWith(form, database),
    fields: fieldsOf(database, form.id).map(builderField),
  };
}

/** Icon paths are relative to the picture server. */
const roomsWith = ({ id }: Form, database: Database) =>
  database.all<{ loop_id: number; name: string; icon: string | null }>(
    `SELECT DISTINCT rooms.id AS loop_id, rooms.name, ltrim(icon_url, '/') AS icon
     FROM rooms JOIN folders ON room_id = rooms.id WHERE form_id = ? AND NOT deleted ORDER BY rooms.name`,
    id,
  );

function builderField(field: FormField): BuilderField {
  // formerNames is taken out so that it isn't sent to the client with the other settings.
  const { formerNames: _, ...settings } = JSON.parse(field.builder);
  // The settings are spread first so that the columns below win over keys of the same name. Null
  // choices become undefined, which JSON leaves out.
  return {
    ...settings,
    field_id: field.id,
    form_id: field.form_id,
    sort_index: field.position,
    name: field.name,
    type: field.type,
    label: JSON.parse(field.label),
    required: field.required,
    editable: field.editable,
    values: field.choices ?? undefined,
    options: JSON.parse(field.options),
    validation_regex: field.validation_regex,
    search_rules: field.search_rules,
    security: field.security,
  };
}
