/*
 * Edits a form's name, description, options and fields, and sends the result to the server on
 * request. `useEditedForm` holds the working copy, while `opened` stays untouched as the basis for
 * the payload and the list of rooms. Field rows and the list of field types change the copy by
 * field name, partly through the label dialog. Saving takes one of two paths: new and cloned forms
 * are created, and edited ones are updated, after a question if rooms use them.
 */
import { faArrowLeft } from '@fortawesome/free-solid-svg-icons/faArrowLeft';
import { previewForm, saveEditForm, saveNewForm, setFormBuilderView } from 'app/_actions/formBuilderActions';
import { confirmFirst, openModal } from 'app/_actions/modalActions';
import EditLabelsComponent from 'app/_components/FormBuilder/Components/Field/EditLabelsComponent';
import { FieldListView } from 'app/_components/FormBuilder/Components/Field/FieldListView';
import { FieldRows } from 'app/_components/FormBuilder/Components/Field/FieldRows';
import type { FormDefinition, FormField } from 'app/_components/FormBuilder/Utils/formDefinition';
import { roomsOf, titleField, toPayload, withTitle } from 'app/_components/FormBuilder/Utils/formPayload';
import { useEditedForm } from 'app/_components/FormBuilder/Utils/useEditedForm';
import { useSameLink } from 'app/_components/FormBuilder/Utils/useSameLink';
import { fieldBox } from 'app/_components/FormElements/fieldLook';
import { Button } from 'app/_components/FormElements/NewButton';
import { Checkbox } from 'app/_components/FormElements/NewCheckbox';
import { Input } from 'app/_components/FormElements/NewInput';
import { Label } from 'app/_components/FormElements/NewLabel';
import { Icon } from 'app/_components/Icon/Icon';
import { errorMsg } from 'app/_helpers/errorMsg';
import { useFocusAfterSave } from 'app/_helpers/hooks/useFocusAfterSave';
import { useUnsavedGuard } from 'app/_helpers/hooks/useUnsavedGuard';
import type { LegacyDispatch, LegacyState } from 'app/_reducers/reducers';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T4 } from 'app/theme/typography';
import { useId, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';

interface FormFieldEditorViewProps {
  /** The form as it was opened. */
  form: FormDefinition;
  /**
   * 'new' and 'clone' both create a form. Only 'edit' updates the one with the given id.
   */
  formStatus: 'new' | 'edit' | 'clone';
}

/** The form editor. Changes stay in its state until they are saved. */
export default function FormFieldEditorView({ form: opened, formStatus }: FormFieldEditorViewProps) {
  const { translate } = useTranslation();
  const dispatch = useDispatch<LegacyDispatch>();
  // New and cloned forms count as changed from the start, so they can be saved without an edit and
  // ask before they are left.
  const work = useEditedForm(opened, formStatus !== 'edit');
  const { form, isChanged } = work;
  const descriptionId = useId();
  // An empty element behind the last row, which marks where to scroll after a field was added.
  const rowsEnd = useRef<HTMLDivElement>(null);
  const loading = useSelector((state: LegacyState) => state.forms.loading);
  const saveButton = useFocusAfterSave(loading);

  // Opens the label dialog for an existing field or one that was just added. The new field is in
  // the form before the dialog opens, so `closeBehavior` gets a function that takes it out again.
  const editLabels = (field: FormField, isNew = false) => {
    // The field's own name isn't counted as taken, otherwise keeping it would look like a
    // conflict.
    const taken = form.fields.map(({ name }) => name).filter((name) => name !== field.name);
    const onSave = (changes: Partial<FormField>) => {
      // The changes may include a new name, so the field is looked up by the one it had when the
      // dialog opened.
      work.changeField(field.name, changes);
      if (!isNew) return;
      errorMsg(translate('field_added_to_form'));
      rowsEnd.current?.scrollIntoView({ block: 'end', behavior: 'smooth' });
    };
    dispatch(
      openModal('CONFIRM', {
        title: translate('edit_labels'),
        showButton: false,
        body: <EditLabelsComponent {...{ field, taken, isNew, onSave }} formType={form.form_type_name} />,
        closeBehavior: isNew ? () => work.removeField(field.name) : undefined,
      }),
    );
  };
  // The title has a row but is missing from `form.fields`, so a field is built for it from the
  // form's options. `changeField` recognizes its name and writes the label back to them.
  const editField = (name: string) => {
    const field = form.fields.find((known) => known.name === name);
    editLabels(field ?? titleField(form.options.title_label));
  };
  // Hides the browser's own `confirm` inside this component.
  const confirm = (...question: Parameters<typeof confirmFirst>) => dispatch(confirmFirst(...question));
  const removeField = (name: string) =>
    confirm(translate('remove'), 'Are you sure you would like to remove this field?', () =>
      work.removeField(name),
    );

  const leave = () => dispatch(setFormBuilderView('forms'));
  // Only unsaved changes are worth a question. The guard below uses the same condition and
  // message, so change them together.
  const cancel = () => (isChanged ? confirm('', translate('form_builder_cancel_msg'), leave) : leave());
  useSameLink(cancel);
  useUnsavedGuard(() => isChanged, 'form_builder_cancel_msg');

  const save = () => {
    // The payload has neither an id nor rooms, which suits a new form. An update has to add them.
    const payload = toPayload(opened, form);
    // A clone is created anew even if the form still carries the id of its source. An edit without
    // an id, or with the id 0, is created as well.
    if (formStatus !== 'edit' || !form.form_id) {
      void dispatch(saveNewForm(payload));
      return;
    }
    // Puts back the rooms that `toPayload` empties, and adds the ids of removed fields, which
    // can't be told from the remaining fields.
    const edited = {
      ...payload,
      loops: opened.loops ?? [],
      form_id: form.form_id,
      remove_fields: work.removed,
    };
    const send = () => void dispatch(saveEditForm(edited, opened));
    // `roomsOf` counts a list as well as an object with rooms as its values. With three rooms, the
    // question gets the count 3, and without any, the form is saved at once.
    const smart_count = roomsOf(opened).length;
    if (smart_count === 0) send();
    else {
      const question = translate('edit_form_message_again', { form_name: form.name, smart_count });
      confirm(translate('save'), question, send);
    }
  };

  // The checkbox hides a field, so it is checked when the option is 'disable'. Unchecking stores
  // an empty text instead of deleting the key: `toPayload` lays the edited options over the stored
  // ones, and a deleted key would bring the stored 'disable' back.
  const hideSwitch = (option: 'mentions' | 'hashtags', text: string) => (
    <Checkbox
      inlineLabel
      label={text}
      checked={form.options[option] === 'disable'}
      onChange={(_event, checked) => work.setOption(option, checked ? 'disable' : '')}
    />
  );

  // The preview shows the unsaved state, with the title added in front of the fields. The save
  // button exists only while there are changes.
  return (
    <StyledEditor>
      <StyledBack icon={faArrowLeft} label={translate('cancel')} onClick={cancel} />
      <StyledForm>
        <Input
          fullWidth
          label={translate('form_name')}
          name="form_name"
          value={form.name}
          onChange={({ target }) => work.change({ name: target.value })}
        />
        <div>
          <Label htmlFor={descriptionId}>{translate('form_description')}</Label>
          <StyledDescription>
            <textarea
              id={descriptionId}
              className="field-text"
              value={form.description ?? ''}
              onChange={({ target }) => work.change({ description: target.value })}
            />
          </StyledDescription>
        </div>
        <StyledOptions>
          <Label>{translate('additional_form_options')}</Label>
          {hideSwitch('mentions', 'Hide Mention Field')}
          {hideSwitch('hashtags', 'Hide Hashtag Field')}
        </StyledOptions>
        <FieldRows
          form={form}
          onChange={work.changeField}
          onEdit={editField}
          onRemove={removeField}
          onMove={work.moveField}
        />
        <div ref={rowsEnd} />
      </StyledForm>
      <StyledSide>
        <StyledTypes>
          <T4>Add Field</T4>
          <FieldListView onAdd={(entry) => editLabels(work.addField(entry), true)} />
        </StyledTypes>
        <StyledActions>
          <Button tertiary withBorder center text={translate('cancel')} onClick={cancel} />
          <Button
            tertiary
            withBorder
            center
            text={translate('preview')}
            onClick={() => dispatch(previewForm(form.name, withTitle(form), form.options))}
          />
          {isChanged && <Button center text={translate('save')} onClick={save} ref={saveButton} />}
        </StyledActions>
      </StyledSide>
    </StyledEditor>
  );
}

/**
 * Form and side column are next to each other and scroll separately, which needs `min-height: 0`
 * so that they can be smaller than their contents. On narrow screens they are stacked and the
 * whole editor scrolls instead.
 */
const StyledEditor = styled.div`
  display: flex;
  flex: 1;
  min-height: 0;
  @media (max-width: 800px) {
    flex-direction: column;
    overflow-y: auto;
  }
`;

const StyledBack = styled(Icon)`
  margin: 0.5rem -0.5rem 0 0.5rem;
  color: ${({ theme }) => theme.color.accentText};
`;

/**
 * `min-width: 0` lets the column become narrower than its contents. On narrow screens it gives up
 * its own scrolling to the editor.
 */
const StyledForm = styled.div`
  display: flex;
  flex-direction: column;
  flex: 1 1 60%;
  gap: 1rem;
  min-width: 0;
  padding: 1rem;
  overflow-y: auto;
  /* Otherwise, the name field would fill the free space of a short form. */
  > * {
    flex: none;
  }
  @media (max-width: 800px) {
    flex: none;
    overflow: visible;
  }
`;

const StyledDescription = styled.div`
  ${fieldBox}
  margin-top: 0.25rem;
  textarea.field-text {
    height: 6.25rem;
    padding: 0.625rem 0.75rem;
    resize: none;
  }
`;

const StyledOptions = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.25rem;
`;

/**
 * With `display: contents`, the column's box disappears on narrow screens and its two parts become
 * direct items of the editor. The actions can then stick to the bottom of the entire editor, not
 * just of this column.
 */
const StyledSide = styled.div`
  display: flex;
  flex: 0 1 500px;
  flex-direction: column;
  min-width: 16rem;
  border-inline-start: 1px solid ${({ theme }) => theme.color.neutral[200]};
  @media (max-width: 800px) {
    display: contents;
  }
`;

/**
 * Takes the height that the actions leave, so a long list of field types scrolls without pushing
 * the buttons away.
 */
const StyledTypes = styled.div`
  display: flex;
  flex-direction: column;
  flex: 1;
  gap: 0.75rem;
  padding: 1rem;
  overflow-y: auto;
  @media (max-width: 800px) {
    flex: none;
    overflow: visible;
  }
`;

/**
 * Stays visible at the bottom on narrow screens, where the background covers the rows that scroll
 * beneath it.
 */
const StyledActions = styled.div`
  display: flex;
  gap: 0.5rem;
  padding: 0.5rem 1rem;
  border-top: 1px solid ${({ theme }) => theme.color.neutral[200]};
  background: ${({ theme }) => theme.color.neutral[50]};
  @media (max-width: 800px) {
    position: sticky;
    bottom: 0;
  }
`;
