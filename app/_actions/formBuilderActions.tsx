import { FormPreview } from 'app/_components/FormBuilder/Utils/FormPreview';
import type { FormDefinition, FormField } from 'app/_components/FormBuilder/Utils/formDefinition';
import { asChange, asForm, asNewField, optionsOf } from 'app/_components/FormBuilder/Utils/formPayload';
import { type EditedForm, mergeForms } from 'app/_components/FormBuilder/Utils/mergeForms';
import { reload } from 'app/_helpers/auth';
import { errorMsg } from 'app/_helpers/errorMsg';
import { phrase } from 'app/_helpers/phrase';
import { checkedRequest } from 'app/_helpers/request';
import type { FormBuilderView, FormsState } from 'app/_reducers/formBuilderReducer';
import type { Thunk } from 'app/_reducers/reducers';
import { confirmOverwrite, openModal } from './modalActions';

const LIST_LIFETIME = 10 * 60;
const RELOAD_DELAY = 800;

interface ListAnswer {
  forms?: Partial<FormDefinition>[];
  /** The server's time, in seconds. */
  t?: number;
}

interface SavedAnswer {
  form?: Partial<FormDefinition>;
}

/** Opens another view of the form builder. The options contain the form that it shows. */
export const setFormBuilderView =
  (view: FormBuilderView, options?: Partial<FormsState>): Thunk =>
  (dispatch) => {
    dispatch({ type: 'FORMS__SET_VIEW', view, options });
  };

/** Opens the form builder with the list of forms, even if another view was open on the last visit. */
export const setUpFormBuilder = (): Thunk<Promise<void>> => (dispatch) => {
  dispatch(setFormBuilderView('forms'));
  return dispatch(getForms());
};

/** Loads the list if it is missing or stale. */
export const getForms = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const { forms, cachedTime } = getState().forms;
  const age = Math.floor(Date.now() / 1000) - (cachedTime ?? 0);
  const isFresh = forms.length > 0 && age <= LIST_LIFETIME;
  try {
    const news = isFresh ? {} : await requestForms();
    dispatch({ type: 'FORMS__FORMS_RECEIVED', updates: { ...news, failure: null } });
  } catch (error) {
    // An empty list shows the error in its place.
    if (forms.length > 0) errorMsg(error);
    dispatch({ type: 'FORMS__FAILED', updates: { failure: (error as Error).message } });
  }
};

/** Fetches the forms. The room creator gets only those that can be chosen for folders. */
export async function requestForms(query = '') {
  const response = await checkedRequest<ListAnswer>(`/form_builder/1/forms.json${query}`);
  if (!response?.forms) throw new Error(phrase('encountered_error'));
  return { forms: response.forms.map(asForm), cachedTime: response.t ?? null };
}

/** The draft id of the new form whose last save failed. */
let failedDraftId: unknown;

/** Finds the new form on the server, in case only the response to an earlier save was lost. */
async function findCreatedForm(form: FormDefinition) {
  const { draft_id } = optionsOf(form);
  if (!draft_id || draft_id !== failedDraftId) return undefined;
  const { forms } = await requestForms();
  return forms.find((known) => optionsOf(known).draft_id === draft_id);
}

/** Saves a new or copied form, then continues editing the stored one. */
export const saveNewForm =
  (form: FormDefinition): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    errorMsg();
    dispatch({ type: 'FORMS__SAVE_NEW_FORM' });
    try {
      const made = await findCreatedForm(form);
      const [method, url, given] = made
        ? ['PUT', `/forms/${made.form_id}.json`, asChange(form, made)]
        : ['POST', '/forms.json', { ...form, creation_override: 1 }];
      const body = JSON.stringify({ ...given, save_fields: 1 });
      const response = await checkedRequest<SavedAnswer>(url, { method, body });
      if (!response?.form) throw new Error(phrase('encountered_error'));
      const saved = { ...asForm(response.form), loops: [] };
      errorMsg(phrase('form_saved'));
      dispatch({ type: 'FORMS__NEW_FORM_SAVED', updates: { forms: [...getState().forms.forms, saved] } });
      dispatch(setFormBuilderView('edit', { currentForm: saved }));
    } catch (error) {
      failedDraftId = optionsOf(form).draft_id;
      errorMsg(error);
      dispatch({ type: 'FORMS__FAILED' });
    }
  };

let reloadTimer: number | undefined;

/**
 * Saves the form, merged with what others have changed in it since it was `opened`. The page then reloads behind a
 * loader, since everything rendered with the old form is stale.
 */
export const saveEditForm =
  (form: EditedForm, opened: FormDefinition): Thunk<Promise<void>> =>
  async (dispatch) => {
    errorMsg();
    dispatch({ type: 'FORMS__SAVE_EDIT_FORM' });
    try {
      const news = await requestForms();
      dispatch({ type: 'FORMS__FORMS_RECEIVED', updates: { ...news, loading: true } });
      const stored = news.forms.find(({ form_id }) => form_id === form.form_id);
      const { form: merged, replaced } = mergeForms(opened, form, stored ?? opened);
      if (!stored || replaced.length > 0) {
        dispatch({ type: 'FORMS__FAILED' });
        const save = () => void dispatch(saveEditForm(merged, stored ?? opened));
        dispatch(stored ? confirmOverwrite('form_changed_meanwhile', replaced, save) : offerNewForm(form));
        return;
      }
      // A server that supports revisions rejects the save if the form has changed since.
      const body = JSON.stringify({ ...merged, revision: stored.revision, save_fields: 1 });
      await checkedRequest(`/forms/${form.form_id}.json`, { method: 'PUT', body });
      errorMsg(phrase('form_saved'));
      dispatch({ type: 'FORMS__EDIT_FORM_SAVED' });
      window.clearTimeout(reloadTimer);
      reloadTimer = window.setTimeout(reload, RELOAD_DELAY);
    } catch (error) {
      errorMsg(error);
      dispatch({ type: 'FORMS__FAILED' });
    }
  };

const offerNewForm =
  ({ form_id: _, remove_fields: __, ...form }: EditedForm): Thunk =>
  (dispatch) =>
    dispatch(
      openModal('CONFIRM', {
        title: phrase('save'),
        body: phrase('form_deleted_meanwhile'),
        buttonText: phrase('save_as_new'),
        buttonFunc: () => void dispatch(saveNewForm({ ...form, fields: form.fields.map(asNewField) })),
      }),
    );

/** Deletes a form that no room uses. */
export const deleteForm =
  (formId: number): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    errorMsg();
    dispatch({ type: 'FORMS__DELETE_FORM' });
    try {
      await checkedRequest(`/forms/${formId}.json`, { method: 'DELETE' });
      const forms = getState().forms.forms.filter(({ form_id }) => form_id !== formId);
      dispatch({ type: 'FORMS__FORM_DELETED', updates: { forms } });
    } catch (error) {
      errorMsg(error);
      dispatch({ type: 'FORMS__FAILED' });
    }
  };

/** Shows a preview of the post form. The caller puts the title before the other fields. */
export const previewForm = (
  title = '',
  fields: FormField[] = [],
  options?: FormDefinition['options'],
): Thunk =>
  openModal('CONFIRM', {
    title,
    body: <FormPreview fields={fields} options={options} />,
    buttonText: phrase('dismiss'),
  });
