/*
 * Describes the forms of the sample organization as data and writes them to the database.
 * `addForms` first stores the places that some fields offer for selection, then a row for each
 * form and one for each of its fields. What a field leaves out gets its default there, not in the
 * descriptions. The result maps each form's name to its id and type. The names also make up
 * `FormName`, so renaming a form shows up as a type error wherever the old name is used with that
 * type.
 */
import type { Database } from '../database';
import type { FormField } from '../domains/forms/tables';

/**
 * Only the name and type are mandatory. `addForms` fills in the rest: optional, editable, not
 * searchable and with security "all".
 */
type Field = Partial<Pick<FormField, 'required' | 'editable' | 'choices' | 'search_rules' | 'security'>> & {
  name: string;
  type: string;
  /**
   * Either one text or several by purpose, with keys such as `input`, `post` and `search`. Both
   * are stored as JSON, so a plain text is stored with quotation marks.
   */
  label?: string | Record<string, string>;
  options?: Record<string, unknown>;
};

interface SampleForm {
  /**
   * Several forms can share a type: "Task" and "Group Task" are both of type "task". The name is
   * what tells forms apart.
   */
  type: string;
  description: string;
  options?: Record<string, string>;
  /** A system form can't be chosen for a folder. */
  isSystem?: boolean;
  /**
   * The order counts, because a field's index is stored as its position.
   */
  fields: Field[];
}

/**
 * Forms that need other texts spread this and set their own `label`. That replaces the whole
 * label, so `search: 'Text'` is lost unless it is repeated, while `search_rules` is kept.
 */
const BODY: Field = { name: 'body', type: 'textarea', label: { search: 'Text' }, search_rules: 'string' };

/**
 * A function, because only the caption differs between the forms that have a contact.
 */
const contact = (input: string): Field => ({
  name: 'contact',
  type: 'contact',
  label: { input, input_search: 'Select person or room', button_label_label: 'Label for contact button' },
});

/**
 * Shared by "Event" and "Calendar Notice", so a change here affects both. The value holds the
 * start and the end together, and `end_label` is the word between them.
 */
const EVENT_DATE: Field = {
  name: 'event_datetime',
  type: 'event_datetime',
  label: { input: 'Event Date', post: 'Event Date', search: 'Event Start Date', end_label: 'to' },
  required: 1,
  search_rules: 'range',
};

/**
 * Has no search rule and is therefore stored with "none", in line with its empty search label.
 */
const LOCATION: Field = {
  name: 'event_location',
  type: 'input',
  label: { input: 'Location (Address or Web link)', post: 'Location', search: '' },
};

/**
 * Shared by both kinds of task. The "range" rule matches that of the other dates.
 */
const DUE_DATE: Field = {
  name: 'due_date',
  type: 'date',
  label: { input: 'Due Date (MM/DD/YYYY)', post: 'Due Date', search: 'Due Date (MM/DD/YYYY)' },
  search_rules: 'range',
};

/**
 * Choices are one text separated by commas, so a choice can't contain a comma itself. The sample
 * values for tasks use the same three words and have to change along with them.
 */
const PRIORITY: Field = {
  name: 'priority',
  type: 'dropdown',
  label: 'Priority',
  choices: 'high,medium,low',
  search_rules: 'checkbox',
};

/**
 * "Help Desk" uses this list as it is. "Repair Request" puts a label in front and more fields
 * behind, so the description is at position 0 in one form and 1 in the other. The status choices
 * are the same words that the sample tickets get as values. In `urgency`, the leading comma makes
 * the first choice an empty one, so that a ticket can go without an answer.
 */
const TICKET_FIELDS: Field[] = [
  { ...BODY, label: { input: 'Description', post: '', search: '' }, required: 1 },
  {
    name: 'ticket_status',
    type: 'dropdown',
    label: 'Status',
    choices: 'Open,Assigned,In Progress,Waiting for Response,Closed',
    options: { default_value: 'Open', allowInlineEditingBlocks: 1 },
    search_rules: 'checkbox',
  },
  {
    name: 'urgency',
    type: 'dropdown',
    label: { input: 'What is the impact on your work?', post: 'Urgency', search: 'Urgency' },
    choices: ',Unable to work,Able to work but hampered,Not time sensitive',
    search_rules: 'checkbox',
  },
  {
    name: 'assigned_to',
    type: 'mention',
    label: 'Assigned to',
    security: 'owners_only',
    search_rules: 'mention',
  },
  {
    name: 'ticket_id',
    type: 'input',
    label: { input: '', post: 'Ticket ID', search: 'Ticket ID' },
    editable: 0,
    options: { default_value: ':post_id' },
    search_rules: 'string',
  },
];

/**
 * The three lists run in parallel: the value "0" goes with "Mark as Completed" and "Incomplete",
 * the value "1" with "Completed" in both. Entries must be added or moved in all of them together.
 */
const COMPLETION: Field = {
  name: 'viewer_input',
  type: 'viewer_input',
  options: {
    type: 'checkbox',
    values: ['0', '1'],
    label: ['Mark as Completed', 'Completed'],
    list_label: ['Incomplete', 'Completed'],
  },
};

/** One form of every type. Together they use every type of field. */
const FORMS = {
  Discussion: { type: 'discussion', description: 'A title and what you want to say', fields: [BODY] },
  Event: {
    type: 'event',
    description: 'A date, a place and who is coming',
    fields: [
      EVENT_DATE,
      LOCATION,
      { ...BODY, label: { input: 'Event Description', post: 'Event Description', search: '' } },
      {
        name: 'viewer_input',
        type: 'viewer_input',
        options: {
          type: 'radio',
          values: ['Attending', 'Not Attending'],
          max_responses: 'creator_defined',
          max_response_label: 'Enter Max number of Attendees. (Leave Blank if there is no limit)',
        },
      },
    ],
  },
  'Calendar Notice': {
    type: 'event_vo',
    description: 'A date to know about, without RSVPs',
    fields: [EVENT_DATE, LOCATION, { ...BODY, label: 'Event Description' }],
  },
  Task: {
    type: 'task',
    description: 'Work for somebody, with a date',
    fields: [
      BODY,
      DUE_DATE,
      {
        name: 'assigned_to',
        type: 'mention',
        label: 'Assigned to',
        options: { groupMention: 1 },
        search_rules: 'mention',
      },
      {
        name: 'done',
        type: 'dropdown',
        label: 'Status',
        choices: 'not started,in progress,completed',
        options: { default_value: 'not started', allowInlineEditingBlocks: 1 },
        search_rules: 'checkbox',
      },
      PRIORITY,
    ],
  },
  'Group Task': {
    type: 'task',
    description: 'Work that everybody on a list does once',
    fields: [
      BODY,
      DUE_DATE,
      { name: 'assigned_to', type: 'mention', label: 'Who does it', required: 1, search_rules: 'mention' },
      {
        name: 'viewer_input',
        type: 'viewer_input',
        options: {
          type: 'radio',
          values: ['Not Started', 'In Progress', 'Completed'],
          defaultValue: 'Not Started',
          onlyEditable: 'assigned_to',
        },
      },
      PRIORITY,
    ],
  },
  'Training Lesson': {
    type: 'training',
    description: 'Material to work through, then tick off',
    fields: [
      {
        name: 'training_material',
        type: 'atoms',
        label: { input: 'Add Video / PowerPoint / PDF / Document', post: 'Training Material', search: '' },
        options: { allow_requirements: 1 },
      },
      { name: 'duration', type: 'input', label: { input: 'Duration', post: 'Duration', search: '' } },
      { ...BODY, label: { input: 'What this lesson is about', post: '', search: '' } },
      contact('Training Contact'),
      COMPLETION,
      { name: 'days_to_complete', type: 'input_long', label: 'Days to Complete' },
      { name: 'alt_post_id', type: 'alt_post_id', label: 'Unique ID', options: { limit: 1 } },
    ],
  },
  'Training Course': {
    type: 'training',
    description: 'Closes a course whose lessons come first',
    fields: [
      { ...BODY, label: { input: 'Course description', post: '', search: '' } },
      {
        name: 'prereq_ids',
        type: 'prereq_ids',
        label: { input: 'Lessons to complete first', post: '', search: '' },
      },
      COMPLETION,
      contact('Course leader'),
    ],
  },
  Policy: {
    type: 'policy',
    description: 'A document that everybody accepts',
    fields: [
      {
        name: 'attachments',
        type: 'atoms',
        label: { input: 'Add Video / PowerPoint / PDF / Document', post: 'Policy Material', search: '' },
        options: { allow_requirements: 1 },
      },
      BODY,
      { name: 'effective_date', type: 'date', label: 'In force from', search_rules: 'range' },
      contact('Policy Contact'),
      {
        name: 'viewer_input',
        type: 'viewer_input',
        options: {
          type: 'checkbox',
          values: ['0', '1'],
          label: ['Accept', 'Accepted'],
          list_label: ['Unacknowledged', 'Accepted'],
        },
      },
    ],
  },
  'Help Desk': { type: 'help_desk', description: 'Something does not work', fields: TICKET_FIELDS },
  'Repair Request': {
    type: 'ticketing',
    description: 'Something is broken or used up',
    options: { hashtags: 'disable' },
    fields: [
      {
        name: 'safety',
        type: 'label',
        label: {
          input: 'Is somebody in danger? Call the duty officer first: https://harbourpine.example/duty',
        },
      },
      ...TICKET_FIELDS,
      {
        name: 'place',
        type: 'dataset_select',
        label: 'Place or vessel',
        options: { data_set_id: 1, limit: 2 },
        search_rules: 'dataset_select',
      },
      { name: 'guests_affected', type: 'checkbox', label: 'Guests notice it', search_rules: 'boolean' },
      { name: 'photos', type: 'images', label: 'Photos' },
    ],
  },
  'Sales Presentation': {
    type: 'property_sales',
    description: 'Pictures and figures to show a buyer',
    options: { title_label: 'Name of the presentation', mentions: 'disable' },
    fields: [
      { name: 'tagline', type: 'input_long', label: 'Tagline' },
      { ...BODY, label: { input: 'Introduction', post: '', search: '' } },
      { name: 'price', type: 'input_double', label: 'Price', search_rules: 'range' },
      { name: 'brochures', type: 'files', label: 'Brochures', options: { show_download: 1 } },
    ],
  },
  Listing: {
    type: 'pocket_listing',
    description: 'A home for a colleague',
    fields: [
      { name: 'description', type: 'textarea', label: 'Property Description', search_rules: 'string' },
      { name: 'address', type: 'input', label: 'Address', search_rules: 'string' },
      { name: 'price', type: 'input_double', label: 'Price', search_rules: 'range' },
      { name: 'square_footage', type: 'input', label: 'Square Footage' },
      {
        name: 'bedrooms',
        type: 'dropdown',
        label: 'Bedrooms',
        choices: ',Studio ,1,2,3,4,5,6',
        search_rules: 'dropdown',
      },
      { name: 'baths', type: 'dropdown', label: 'Baths', choices: '1,1.5,2,2.5,3,3.5,4,4.5,5,5.5,6' },
      { name: 'basement', type: 'dropdown', label: 'Basement', choices: ',none,unfinished,finished' },
      { name: 'garage', type: 'dropdown', label: 'Garage', choices: ',none,1,1.5,2,2.5,3,3.5,4,4.5,5' },
      { name: 'school_district', type: 'input', label: 'School District' },
    ],
  },
  Video: {
    type: 'video',
    description: 'A film that plays in the post',
    fields: [
      {
        name: 'video',
        type: 'video_private',
        options: { disclaimer: '', max: 1, show_download: 1, show_embed: 1, show_view_report: 1 },
      },
      BODY,
    ],
  },
  'Private Message': { type: 'post', description: 'To chosen colleagues', isSystem: true, fields: [BODY] },
  Profile: {
    type: 'profile',
    description: 'What colleagues see of each other',
    isSystem: true,
    fields: [
      { name: 'job_title', type: 'input', label: 'Job title', search_rules: 'string' },
      { name: 'department', type: 'input', label: 'Department', search_rules: 'string' },
      { name: 'office_number', type: 'input', label: 'Work phone', search_rules: 'string' },
      { name: 'mobile_number', type: 'input', label: 'Mobile phone', search_rules: 'string' },
      { name: 'biography', type: 'textarea', label: 'About me', search_rules: 'string' },
      { name: 'start_date', type: 'date', label: 'Here since', search_rules: 'range' },
      { name: 'manager', type: 'mention', label: 'Reports to', search_rules: 'mention' },
      {
        name: 'home_base',
        type: 'dataset_select',
        label: 'Home base',
        options: { data_set_id: 1, limit: 1 },
        search_rules: 'dataset_select',
      },
      { name: 'first_aider', type: 'checkbox', label: 'First aider', search_rules: 'boolean' },
      { name: 'certificates', type: 'atoms', label: 'Certificates' },
    ],
  },
} satisfies Record<string, SampleForm>;

/**
 * A union of the literal names. This works because `FORMS` is checked with `satisfies`: an
 * annotation as `Record<string, SampleForm>` would widen the type to `string`, and misspelled
 * names would be accepted.
 */
export type FormName = keyof typeof FORMS;

/** Coordinates of the places. Ships have none. */
const PLACES: Record<string, [latitude: number, longitude: number] | []> = {
  'North Pier': [57.69, -2.0],
  'South Pier': [57.14, -2.08],
  Boatyard: [57.68, -2.96],
  'Lantern House': [57.66, -2.52],
  'The Gull’s Rest': [57.84, -4.03],
  'Birch Cottage': [57.48, -4.22],
  'MV Kittiwake': [],
  'MV Sandpiper': [],
  'MV Northern Diver': [],
};

/** Creates the forms. Returns what folders need to know about each. */
export function addForms(database: Database) {
  // The defaults turn the empty list of a ship into two nulls. "North Pier" gives 57.69 and -2,
  // "MV Kittiwake" gives null and null.
  for (const [name, [latitude = null, longitude = null]] of Object.entries(PLACES)) {
    // The leading 1 is the id of the data set, which the `data_set_id` options of "Repair Request"
    // and "Profile" refer to. The statement names no columns, so its values depend on the column
    // order of the table.
    database.run('INSERT INTO data_sets VALUES (1, ?, ?, ?, ?)', name, name, latitude, longitude);
  }
  // The type argument gives every entry the general type. Without it, `options` or `isSystem`
  // couldn't be read from forms that don't declare them. The entries come in the order of
  // declaration, and so do the inserted rows.
  const forms = Object.entries<SampleForm>(FORMS).map(([name, form]) => {
    // The form goes in before its fields, because each of their rows needs this id.
    const id = database.run(
      'INSERT INTO forms (name, type, description, options, permissions) VALUES (?, ?, ?, ?, ?)',
      name,
      form.type,
      form.description,
      JSON.stringify(form.options ?? {}),
      form.isSystem ? 'system' : '',
    );
    // Positions start at 0 in every form: in "Task", the body gets 0, the due date 1 and the
    // priority 4.
    form.fields.forEach((field, position) => {
      // The defaults use `??`, so that an explicit 0 counts. With `||`, the `editable: 0` of the
      // ticket id would turn into 1 and the field would become editable. Labels and options are
      // stored as JSON, an absent label as a quoted empty text.
      database.run(
        `INSERT INTO form_fields (form_id, position, name, type, label, required, editable, choices, options,
           search_rules, security) VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
        id,
        position,
        field.name,
        field.type,
        JSON.stringify(field.label ?? ''),
        field.required ?? 0,
        field.editable ?? 1,
        field.choices ?? null,
        JSON.stringify(field.options ?? {}),
        field.search_rules ?? 'none',
        field.security ?? 'all',
      );
    });
    // A pair of key and value for `Object.fromEntries`, so that callers can look up a form by its
    // name.
    return [name, { id, type: form.type }];
  });
  // `Object.fromEntries` loses the exact names. The cast restores them and holds because every
  // entry of `FORMS` has been mapped, including the system forms.
  return Object.fromEntries(forms) as Record<FormName, { id: number; type: string }>;
}
