/*
 * Defines, as fixed data, the types of forms that can be created, and looks an entry up by its
 * type name. An entry joins the texts that present the type, the rules for what such a form must
 * contain, and the fields that a new one starts with. The constants and helpers above the table
 * hold repeated parts; they must stay above it, because the table uses them while the module
 * loads. `findFormType` returns the shared entry itself, so a caller has to copy the fields before
 * changing them, or later forms would start with the changes.
 */
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { faCalendar } from '@fortawesome/free-solid-svg-icons/faCalendar';
import { faCalendarCheck } from '@fortawesome/free-solid-svg-icons/faCalendarCheck';
import { faComment } from '@fortawesome/free-solid-svg-icons/faComment';
import { faFileLines } from '@fortawesome/free-solid-svg-icons/faFileLines';
import { faGraduationCap } from '@fortawesome/free-solid-svg-icons/faGraduationCap';
import { faSignHanging } from '@fortawesome/free-solid-svg-icons/faSignHanging';
import { faSquareCheck } from '@fortawesome/free-solid-svg-icons/faSquareCheck';
import { faTicket } from '@fortawesome/free-solid-svg-icons/faTicket';
import { faVideo } from '@fortawesome/free-solid-svg-icons/faVideo';
import type { PhraseId } from '__generated__/phrases';
import type { FormField } from './formDefinition';

/** A field that forms of this type need. Without a name, any field of the type is enough. */
export interface RequiredFieldRule {
  /**
   * Ties the rule to one particular field. The discussion form asks for a text area named `body`,
   * while the custom form's rule gives only the type, so a text area with another name fits it
   * too.
   */
  name?: string;
  /**
   * Left out where the name says enough, as for the title and the `viewer_input` of a policy.
   * Since both properties are optional, the compiler would accept a rule with neither, which would
   * demand nothing in particular; each rule in the table has at least one.
   */
  type?: string;
  /** Options that a dropdown must have, separated by commas. */
  values?: string;
}

/**
 * The parts of an entry depend on each other. Apart from the title, each required rule is met by
 * one of the entry's own `fields`, and each name in `immutableFields` belongs to one of them as
 * well. Renaming or removing a field therefore means checking both lists: if `ticket_id` were
 * renamed only in `fields`, the help desk form would start without a field it requires, and its
 * lock would point to nothing.
 */
export interface FormTypeEntry {
  /**
   * The key that `findFormType` compares, exactly and with regard to case. It has to be unique in
   * the table, because the search stops at the first match and a second entry with the same name
   * would never be found.
   */
  form_type_name: string;
  /**
   * Kept apart from the type name because the two can differ: `event` uses the phrase 'events',
   * `event_vo` uses 'non_rsvp_events' and `pocket_listing` uses 'listings'. The type restricts it
   * to known phrases, so a misspelled ID fails to compile.
   */
  nameId: PhraseId;
  /**
   * Not a way to tell types apart, as the policy and custom forms share one icon.
   */
  icon: IconDefinition;
  /**
   * Finished English text, unlike `nameId`, so it can be displayed without a lookup.
   */
  description: string;
  /** Describes the type before a form is created. */
  modalDescription: { leadIn: string; items?: string[]; closing?: string };
  /**
   * Each list starts with the title, yet no entry has a title among its `fields`. Code that
   * compares the two has to account for the title separately, or every new form would seem
   * incomplete. A rule can also ask for an option: the help desk needs 'Closed' in
   * `ticket_status`, whose values are 'Open,Assigned,In Progress,Waiting for Response,Closed', so
   * the new form meets it.
   */
  required: RequiredFieldRule[];
  /** The fields of a new form. */
  fields: FormField[];
  /** Fields whose labels can't be changed. */
  immutableFields: string[];
}

/**
 * Uses one text for all three labels, so `everywhere('Status')` gives 'Status' as `input`, `post`
 * and `search`. Fields whose labels differ spell them out instead: `urgency` has the question
 * 'What is the impact on your work?' as its `input` and plain 'Urgency' as the other two. Each
 * call returns a new object, so changing the labels of one field leaves the others alone.
 */
const everywhere = (text: string) => ({ input: text, post: text, search: text });
/**
 * One object that all entries share, so it must not be modified in place. It has no type, which
 * means the rule speaks only of the name.
 */
const TITLE: RequiredFieldRule = { name: 'title' };
/**
 * Worded for a single field, which suits the discussion form with its one item, 'Body'.
 */
const WITH_FIELD = 'This form requires the following field:';
/**
 * Ends in a colon, so an entry that uses it also needs `items`. Those items are written by hand
 * and not derived from `fields`, so the two have to be edited together. The listing form, for
 * example, names nine items for its nine fields; a tenth field would go unmentioned until someone
 * added a line for it.
 */
const COMES_WITH = 'This form comes with:';
/**
 * Shared by both event types, with and without attendance. Both also require an `event_datetime`
 * field, which supplies the date of an event.
 */
const CALENDAR = 'When added to a room, this form will create a calendar within the room for viewing events.';

/**
 * Builds the contact field of the policy and training forms, which differ only in the `input`
 * text. As a function it gives each form its own labels and its own `disabledLabels` array, so
 * neither can alter the other's. The fixed name and type matter for training, whose rules require
 * a field with exactly these two; the policy form has no such rule, so its contact field can be
 * left out.
 */
const contact = (input: string): FormField => ({
  name: 'contact',
  type: 'contact',
  label: {
    button_label_label: 'Label for contact button',
    input,
    input_search: 'Select Person/Room to handle request',
    post: '',
    search: '',
  },
  disabledLabels: [],
});

/**
 * A constant and not a function like `contact`, so both event types hold the very same object, and
 * a change made through one would appear in the other. Both list its name in `immutableFields`,
 * which keeps these labels as they are. The search label reads 'Event Start Date', whereas the
 * form and the post say 'Event Date'.
 */
const EVENT_DATETIME: FormField = {
  name: 'event_datetime',
  type: 'event_datetime',
  label: { end_label: 'to', input: 'Event Date', post: 'Event Date', search: 'Event Start Date' },
  search_rules: 'range',
};

/** The types of forms that can be created, in the order of their tiles. */
export const FormTypeTemplate: readonly FormTypeEntry[] = [
  {
    form_type_name: 'discussion',
    nameId: 'discussion',
    icon: faComment,
    description: 'Basic form w/ title and description',
    modalDescription: { leadIn: WITH_FIELD, items: ['Body'] },
    required: [TITLE, { type: 'textarea', name: 'body' }],
    fields: [{ name: 'body', type: 'textarea', disabledLabels: ['name', 'search'] }],
    immutableFields: [],
  },
  {
    form_type_name: 'task',
    nameId: 'task',
    icon: faSquareCheck,
    description: 'Form for assigning work with a due date',
    modalDescription: {
      leadIn: COMES_WITH,
      items: ['Description field', 'Due Date field', 'Assign to field', 'Status', 'Priority'],
      closing:
        'When added to a room, this form will create a task dashboard within the room for tracking task completion.',
    },
    required: [TITLE, { name: 'body', type: 'textarea' }],
    fields: [
      { name: 'body', type: 'textarea', disabledLabels: ['name', 'search'] },
      {
        name: 'due_date',
        type: 'date',
        label: { input: 'Due Date (MM/DD/YYYY)', post: 'Due Date', search: 'Due Date (MM/DD/YYYY)' },
        search_rules: 'range',
      },
      { name: 'assigned_to', type: 'mention', label: 'Assigned to', search_rules: 'mention' },
      {
        name: 'done',
        type: 'dropdown',
        label: 'Status',
        values: 'not started,in progress,completed',
        search_rules: 'checkbox',
      },
      {
        name: 'priority',
        type: 'dropdown',
        label: 'Priority',
        values: 'high,medium,low',
        search_rules: 'checkbox',
      },
    ],
    immutableFields: [],
  },
  {
    form_type_name: 'help_desk',
    nameId: 'help_desk',
    icon: faTicket,
    description: 'Form for reporting issues or making requests that can be assigned with a due date',
    modalDescription: {
      leadIn: COMES_WITH,
      items: [
        'Description field',
        'Status (required - allows users to RSVP)',
        'Urgency field',
        'Assign to field',
        'Ticket ID field',
      ],
      closing:
        'When added to a room, this form will create a help desk dashboard to track ticket response metrics.',
    },
    required: [
      TITLE,
      { type: 'dropdown', values: 'Closed', name: 'ticket_status' },
      { name: 'ticket_id', type: 'input' },
    ],
    fields: [
      {
        name: 'body',
        type: 'textarea',
        label: { input: 'Description', post: '', search: '' },
        disabledLabels: ['name', 'search'],
      },
      {
        name: 'ticket_status',
        type: 'dropdown',
        label: everywhere('Status'),
        options: { default_value: 'Open', allowInlineEditingBlocks: 1 },
        search_rules: 'checkbox',
        values: 'Open,Assigned,In Progress,Waiting for Response,Closed',
        disabledValues: ['Closed'],
        disabledLabels: ['name'],
      },
      {
        name: 'urgency',
        type: 'dropdown',
        label: { input: 'What is the impact on your work?', post: 'Urgency', search: 'Urgency' },
        search_rules: 'checkbox',
        values: ',Unable to work,Able to work but hampered,Not time sensitive',
        disabledValues: [],
        disabledLabels: [],
      },
      {
        name: 'assigned_to',
        type: 'mention',
        label: everywhere('Assigned to'),
        security: 'owners_only',
        search_rules: 'string',
        disabledValues: [],
        disabledLabels: [],
      },
      {
        name: 'ticket_id',
        type: 'input',
        label: { input: '', post: 'Ticket ID', search: 'Ticket ID' },
        search_rules: 'string',
        disabledValues: [],
        disabledLabels: [],
        editable: 0,
        options: { default_value: ':post_id' },
      },
    ],
    immutableFields: ['ticket_id'],
  },
  {
    form_type_name: 'video',
    nameId: 'video',
    icon: faVideo,
    description: 'Form for displaying in line video content',
    modalDescription: { leadIn: COMES_WITH, items: ['Inline Video field'] },
    required: [TITLE, { type: 'video_private', name: 'video' }],
    fields: [
      {
        name: 'video',
        type: 'video_private',
        search_rules: 'none',
        options: { disclaimer: '', max: 1, show_download: 1, show_embed: 1, show_view_report: 1 },
        disabledLabels: ['search', 'name'],
      },
    ],
    immutableFields: [],
  },
  {
    form_type_name: 'policy',
    nameId: 'policy',
    icon: faFileLines,
    description: 'Display key policy documents and capture acceptance',
    modalDescription: {
      leadIn: COMES_WITH,
      items: [
        'Policy Material attachment field',
        'Description field',
        'Contact field',
        'viewer_input field (Required - allows users to mark acceptance of the policy)',
      ],
    },
    required: [TITLE, { name: 'viewer_input' }],
    fields: [
      {
        name: 'attachments',
        type: 'atoms',
        label: { input: 'Add Video / PowerPoint / PDF / Document', post: 'Policy Material', search: '' },
        disabledLabels: ['search'],
        search_rules: 'none',
      },
      {
        name: 'body',
        type: 'textarea',
        label: '',
        disabledLabels: ['name', 'search'],
        search_rules: 'none',
      },
      contact('Policy Contact'),
      {
        name: 'viewer_input',
        type: 'viewer_input',
        label: everywhere(''),
        search_rules: 'none',
        options: {
          type: 'checkbox',
          values: ['0', '1'],
          label: ['Accept', 'Accepted'],
          list_label: ['Unacknowledged', 'Accepted'],
        },
        disabledLabels: ['search'],
      },
    ],
    immutableFields: ['viewer_input'],
  },
  {
    form_type_name: 'training',
    nameId: 'training',
    icon: faGraduationCap,
    description: 'Display training material and track completion',
    modalDescription: {
      leadIn: COMES_WITH,
      items: [
        'Training Material (attachment field)',
        'Duration field',
        'Description field',
        'Contact field',
        'viewer_input field',
        'Days to Complete field',
      ],
      closing:
        'When added to a room, this form will create a training dashboard for this room to track user progress.',
    },
    required: [
      TITLE,
      { name: 'viewer_input', type: 'viewer_input' },
      { name: 'contact', type: 'contact' },
      { name: 'training_material', type: 'atoms' },
    ],
    fields: [
      {
        name: 'training_material',
        type: 'atoms',
        label: {
          button_label_label: 'Label for contact button',
          input: 'Add Video / PowerPoint / PDF / Document',
          input_search: 'Select Person/Room to handle request',
          post: 'Training Material',
          search: '',
        },
        options: { allow_requirements: 1 },
        search_rules: 'none',
        disabledLabels: ['name', 'search', 'post', 'input'],
      },
      { name: 'duration', type: 'input', label: { input: 'Duration', post: 'Duration', search: '' } },
      {
        name: 'body',
        type: 'textarea',
        label: { input: 'Onboarding Task Description', post: 'Onboarding Task Description', search: '' },
        disabledLabels: ['search'],
        search_rules: 'none',
      },
      contact('Training Contact'),
      {
        name: 'viewer_input',
        type: 'viewer_input',
        disabledLabels: ['search'],
        search_rules: 'none',
        options: {
          type: 'checkbox',
          values: ['0', '1'],
          label: ['Mark as Completed', 'Completed'],
          list_label: ['Incomplete', 'Completed'],
        },
      },
      {
        name: 'days_to_complete',
        type: 'input_long',
        label: { input: 'Days to Complete', post: 'Days to Complete', search: '' },
        disabledLabels: [],
      },
    ],
    immutableFields: ['viewer_input'],
  },
  {
    form_type_name: 'event',
    nameId: 'events',
    icon: faCalendarCheck,
    description: 'Display time and location date and track RSVPs',
    modalDescription: {
      leadIn: COMES_WITH,
      items: [
        'Datetime field (required)',
        'Description field',
        'Location field',
        'viewer_input field (required - allows users to RSVP)',
      ],
      closing: CALENDAR,
    },
    required: [
      TITLE,
      { name: 'event_datetime', type: 'event_datetime' },
      { name: 'viewer_input', type: 'viewer_input' },
    ],
    fields: [
      EVENT_DATETIME,
      {
        name: 'event_location',
        type: 'input',
        label: { input: 'Location (Address or Web link)', input_search: '', post: 'Location', search: '' },
      },
      {
        name: 'body',
        type: 'textarea',
        label: { input: 'Event Description', post: 'Event Description', search: '' },
        search_rules: 'none',
        disabledLabels: ['search'],
      },
      {
        name: 'viewer_input',
        type: 'viewer_input',
        disabledLabels: ['search'],
        search_rules: 'none',
        options: {
          type: 'radio',
          values: ['Attending', 'Not Attending'],
          max_responses: 'creator_defined',
          max_response_label: 'Enter Max number of Attendees. (Leave Blank if there is no limit)',
        },
      },
    ],
    immutableFields: ['event_datetime', 'viewer_input'],
  },
  {
    form_type_name: 'event_vo',
    nameId: 'non_rsvp_events',
    icon: faCalendar,
    description: 'Create display only events without attendance data',
    modalDescription: {
      leadIn: COMES_WITH,
      items: ['Datetime field (required)', 'Location field', 'Description field'],
      closing: CALENDAR,
    },
    required: [TITLE, { name: 'event_datetime', type: 'event_datetime' }],
    fields: [
      EVENT_DATETIME,
      {
        name: 'event_location',
        type: 'input',
        label: { input: 'Location (Address or Web link)', post: 'Location', search: '' },
      },
      {
        name: 'body',
        type: 'textarea',
        label: everywhere('Event Description'),
        search_rules: 'none',
        disabledLabels: ['search'],
      },
    ],
    immutableFields: ['event_datetime'],
  },
  {
    form_type_name: 'pocket_listing',
    nameId: 'listings',
    icon: faSignHanging,
    description: 'Form for displaying property listings',
    modalDescription: {
      leadIn: COMES_WITH,
      items: [
        'Property Description field',
        'Address field',
        'Price field',
        'Square Footage field',
        'Bedrooms field',
        'Baths field',
        'Basement field',
        'Garage field',
        'School District field',
      ],
    },
    required: [TITLE],
    fields: [
      { name: 'description', type: 'textarea', label: everywhere('Property Description') },
      { name: 'address', type: 'input', label: everywhere('Address') },
      { name: 'price', type: 'input_double', label: everywhere('Price') },
      { name: 'square_footage', type: 'input', label: everywhere('Square Footage') },
      {
        name: 'bedrooms',
        type: 'dropdown',
        label: everywhere('Bedrooms'),
        values: ',Studio ,1,2,3,4,5,6',
      },
      {
        name: 'baths',
        type: 'dropdown',
        label: everywhere('Baths'),
        values: '1,1.5,2,2.5,3,3.5,4,4.5,5,5.5,6',
      },
      {
        name: 'basement',
        type: 'dropdown',
        label: everywhere('Basement'),
        values: ',none,unfinished,finished',
      },
      {
        name: 'garage',
        type: 'dropdown',
        label: everywhere('Garage'),
        values: ',none,1,1.5,2,2.5,3,3.5,4,4.5,5',
      },
      { name: 'school_district', type: 'input', label: everywhere('School District') },
    ],
    immutableFields: [],
  },
  {
    form_type_name: 'custom',
    nameId: 'custom',
    icon: faFileLines,
    description: 'Build a new form from scratch',
    modalDescription: { leadIn: 'Build a new form from scratch' },
    required: [TITLE, { type: 'textarea' }],
    fields: [{ name: 'body', type: 'textarea', search_rules: 'none', disabledLabels: ['search'] }],
    immutableFields: [],
  },
];

/** The entry of a form's type. Undefined for profiles and for types that administrators can't create. */
export const findFormType = (typeName: string) =>
  FormTypeTemplate.find(({ form_type_name }) => form_type_name === typeName);
