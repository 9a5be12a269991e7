import type { GetFormsQuery } from '__generated__/operations';
import { bareRecord } from 'app/_helpers/bareRecord';

type Form = GetFormsQuery['getForms'][number];
export type FilterField = Form['fields'][number];

/** The filters that every search has, whichever form is chosen. */
export const additionalOptionsFieldLabels: Record<string, string> = {
  adv_has_file: 'File attachment',
  adv_has_image: 'Image attachment',
  adv_has_video: 'Video attachment',
  adv_members: 'Members',
  adv_loops: 'Rooms',
  adv_include_archived: 'Include archived posts',
  adv_start: 'Start date',
  adv_end: 'End date',
};

export function getFormOptions(forms: readonly Form[] = []) {
  const searchable = forms.filter((form) => form.searchable);
  return [{ label: 'All', value: 0 }, ...searchable.map(({ name, id }) => ({ label: name, value: id }))];
}

/** Returns the fields by which the chosen form can be filtered. Profiles can also be filtered by disabled members. */
export function getFields(forms: readonly Form[] = [], formId: number, disabledLabel: string): FilterField[] {
  const form = forms.find(({ id }) => id === formId);
  const fields = form?.fields.filter(({ searchType }) => searchType !== 'none') ?? [];
  return form?.type === 'profile' ? [...fields, disabledMembers(disabledLabel)] : fields;
}

const disabledMembers = (label: string): FilterField => ({
  __typename: 'FormField',
  id: -1,
  name: 'adv_search_disabled',
  type: 'checkbox',
  searchType: 'boolean',
  values: '1',
  security: 'all',
  status: 'visible',
  label: {
    __typename: 'FormFieldLabel',
    search: label,
    input: null,
    inputSearch: null,
    post: null,
    buttonLabelLabel: null,
  },
  options: null,
  editable: true,
  required: false,
  validationRegex: null,
});

/**
 * Returns the fields that the search's filters may belong to: without a form, a link can filter by the fields of all
 * forms.
 */
export const getNamedFields = (
  forms: readonly Form[] = [],
  fields: readonly FilterField[],
  formId: number,
) => (formId === 0 ? forms.flatMap((form) => form.fields) : fields);

/** Many forms have no label for the search, and some have none at all. */
export const getFieldLabel = ({ label, name }: { label: FilterField['label'] | null; name: string }) =>
  label?.search || label?.input || name;

/** Filters that only links can set, such as those of a help desk's figures. */
const linkedFieldLabels = {
  cc: 'Mentions',
  days_back: 'Days back',
  folder: 'Folder',
  adv_highlight: 'Highlights',
};

/** Whether a filter is shown as a chip. Those that begin with "txt_" only contain the names for another filter. */
export const hasChip = ([name, value]: [string, unknown]) => Boolean(value) && !name.startsWith('txt_');

/** Returns the labels of all filters by name. */
export function getFieldLabels(fields: readonly FilterField[]): Record<string, string> {
  const labels = fields.map((field) => [field.name, getFieldLabel(field)]);
  return bareRecord(linkedFieldLabels, Object.fromEntries(labels), additionalOptionsFieldLabels);
}
