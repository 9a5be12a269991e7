/*
 * Collects the name, labels and settings of a field in local state and hands them over together on
 * submit. The state is filled from the field when the dialog mounts, so later changes of that prop
 * don't reach the open inputs. Saving first compares the name with those of the other fields. A
 * clash shows a message and keeps the dialog open; otherwise onSave runs and the modal is hidden.
 */
import { hideModal } from 'app/_actions/modalActions';
import { FieldTypeTemplate } from 'app/_components/FormBuilder/Utils/FieldTypeTemplate';
import { findFormType } from 'app/_components/FormBuilder/Utils/FormTypeTemplate';
import { checkNameSuggestion } from 'app/_components/FormBuilder/Utils/fieldNames';
import type { FieldLabels, FormField } from 'app/_components/FormBuilder/Utils/formDefinition';
import { Radio } from 'app/_components/FormElements';
import { Button } from 'app/_components/FormElements/NewButton';
import { Checkbox } from 'app/_components/FormElements/NewCheckbox';
import { Input } from 'app/_components/FormElements/NewInput';
import { Label } from 'app/_components/FormElements/NewLabel';
import type { LegacyDispatch } from 'app/_reducers/reducers';
import { Translate, useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { type SubmitEvent, useState } from 'react';
import { useDispatch } from 'react-redux';

interface EditLabelsProps {
  field: FormField;
  formType: string;
  /** The names of the form's other fields. */
  taken: readonly string[];
  isNew: boolean;
  onSave: (changes: Partial<FormField>) => void;
}

/**
 * Each rule is both the stored value and the end of a phrase id, so a new rule also needs a phrase
 * that starts with form_builder_field_.
 */
const SEARCH_RULES = ['dropdown', 'radio', 'checkbox'] as const;

/**
 * Pairs of an option's key and its caption, which isn't translated.
 */
const VIDEO_OPTIONS = [
  ['show_download', 'Show Download'],
  ['show_embed', 'Show Embed'],
  ['show_view_report', 'Show View Report'],
] as const;

/** A dialog for the name, labels and settings of a field. */
export default function EditLabelsComponent({ field, formType, taken, isNew, onSave }: EditLabelsProps) {
  const { translate } = useTranslation();
  const dispatch = useDispatch<LegacyDispatch>();
  const [name, setName] = useState(field.name);
  const [labels, setLabels] = useState<FieldLabels>(() => labelsOf(field));
  const [searchRules, setSearchRules] = useState(field.search_rules);
  // Starts from all stored options, so that those without an input here, such as the default value
  // of a dropdown, are kept when saving.
  const [options, setOptions] = useState(field.options ?? {});
  const [isTaken, setTaken] = useState(false);
  const locked = lockedInputs(field, formType);

  const save = (event: SubmitEvent) => {
    event.preventDefault();
    // The title keeps its name, while other names go through checkNameSuggestion, and its result
    // is what gets stored.
    const stored = field.name === 'title' ? name : checkNameSuggestion(name, taken);
    // Both the typed name and the one to be stored are compared, since either could belong to
    // another field.
    if (taken.includes(name) || taken.includes(stored)) {
      setTaken(true);
      return;
    }
    onSave({ name: stored, label: labels, search_rules: searchRules, options });
    dispatch(hideModal());
  };

  // The key serves as the input's name, as the place in the labels and as the entry to look for
  // among the locked inputs. A missing label becomes empty text, which keeps the input controlled.
  const labelInput = (labelKey: 'input' | 'post' | 'search', title: string, hint: string) => (
    <Input
      fullWidth
      label={`${title} – ${hint}`}
      name={labelKey}
      // Rather than the internal name above, which members never see.
      autoFocus={labelKey === 'input'}
      value={labels[labelKey] ?? ''}
      disabled={locked.includes(labelKey)}
      onChange={({ target }) => setLabels((known) => ({ ...known, [labelKey]: target.value }))}
    />
  );
  // Options can be stored as booleans, numbers or numeric strings. Going through Number makes
  // true, 1 and "1" count as checked, but not false, 0, "0" or a missing key. Without it, the
  // string "0" would be truthy.
  const option = (key: string, text: string) => (
    <Checkbox
      key={key}
      inlineLabel
      label={text}
      checked={Boolean(Number(options[key] ?? 0))}
      // Posts check this option for `true`, and the others for a number.
      onChange={(_event, checked) =>
        setOptions((known) => ({ ...known, [key]: key === 'blankOption' ? checked : Number(checked) }))
      }
    />
  );

  return (
    <StyledForm onSubmit={save}>
      <Input
        fullWidth
        label="Name"
        name="name"
        value={name}
        disabled={locked.includes('name')}
        aria-invalid={isTaken}
        onChange={({ target }) => setName(target.value)}
      />
      {isTaken && (
        <StyledRefusal role="alert">
          <Translate id="field_non_unique_name_msg" />
        </StyledRefusal>
      )}
      {labelInput('input', 'Input Label', translate('form_builder_input_label_msg'))}
      {labelInput('post', 'Post View Label', translate('form_builder_post_label_msg'))}
      {labelInput('search', 'Search Label', translate('form_builder_search_label_msg'))}
      {field.type === 'dropdown' && (
        <>
          <Radio
            label={translate('form_builder_dropdown_appear_in_search')}
            options={SEARCH_RULES.map((rule) => ({
              value: rule,
              label: translate(`form_builder_field_${rule}`),
            }))}
            defaultValue={searchRules}
            onChange={({ target }) => setSearchRules(target.value)}
          />
          <Label>{translate('input_options')}</Label>
          {option('blankOption', translate('include_blank_option'))}
        </>
      )}
      {field.type === 'video_private' && (
        <>
          <Label>Additional Options</Label>
          <Input
            fullWidth
            label="Disclaimer"
            name="disclaimer"
            value={String(options.disclaimer ?? '')}
            onChange={({ target }) => setOptions((known) => ({ ...known, disclaimer: target.value }))}
          />
          {option('max', translate('restrict_to_one'))}
          {VIDEO_OPTIONS.map(([key, text]) => option(key, text))}
        </>
      )}
      <Button type="submit" center text={translate(isNew ? 'add_field' : 'update')} />
    </StyledForm>
  );
}

/**
 * A plain string stands for all three labels: "Color" becomes the input, post and search label. A
 * missing label gives three empty ones, and an object is used as it is.
 */
function labelsOf({ label }: FormField): FieldLabels {
  const text = label ?? '';
  return typeof text === 'string' ? { input: text, post: text, search: text } : text;
}

/** Inputs that can't be changed for this type of form or field. */
function lockedInputs({ name, type }: FormField, formType: string) {
  // Returns before the form type is looked up, so the input label is the one thing that can be
  // changed for a title in any form.
  if (name === 'title') return ['name', 'post', 'search'];
  const formEntry = findFormType(formType);
  const ofForm = formEntry?.fields.find((known) => known.name === name);
  // Joins the locks from the form type's own definition of the field with those of the field's
  // type. In between, a private video that a known form type doesn't define itself gets its search
  // label locked. Duplicates don't matter, because the list is only searched.
  return [
    ...(ofForm?.disabledLabels ?? []),
    ...(formEntry && !ofForm && type === 'video_private' ? ['search'] : []),
    ...(FieldTypeTemplate.find((known) => known.type === type)?.disabledLabels ?? []),
  ];
}

const StyledForm = styled.form`
  display: flex;
  flex-direction: column;
  gap: 0.75rem;
`;

const StyledRefusal = styled.p`
  color: light-dark(#c62828, #ff8a80);
`;
