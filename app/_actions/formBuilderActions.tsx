import type { FormDefinition } from 'app/_components/FormBuilder/Utils/formDefinition';
import { reload } from 'app/_helpers/auth';
import { errorMsg } from 'app/_helpers/errorMsg';
import { phrase } from 'app/_helpers/phrase';
import { checkedRequest } from 'app/_helpers/request';
import type { FormBuilderView, FormsState } from 'app/_reducers/formBuilderReducer';
import type { Thunk } from 'app/_reducers/reducers';

const LIST_LIFETIME = 10 * 60;
const RELOAD_DELAY = 800;

interface ListAnswer {
  forms?: FormDefinition[];
  /** The server's time in seconds. */
  t?: number;
}

interface SavedAnswer {
  form?: FormDefinition;
}

/** Opens another view; the options bring what it works on. */
export const setFormBuilderView =
  (view: FormBuilderView, options?: Partial<FormsState>): Thunk =>
  (dispatch) => {
    dispatch({ type: 'FORMS__SET_VIEW', view, options });
  };

/** Begins a visit of the form builder: with the list, whatever was open at the last one. */
export const setUpFormBuilder = (): Thunk<Promise<void>> => (dispatch) => {
  dispatch(setFormBuilderView('forms'));
  return dispatch(getForms());
};

/** Loads the list when there is none or it is old. What the server has now takes the place of what was known. */
export const getForms = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const { forms, cachedTime } = getState().forms;
  const age = Math.floor(Date.now() / 1000) - (cachedTime ?? 0);
  const isFresh = forms.length > 0 && age <= LIST_LIFETIME;
  const news = isFresh ? undefined : await requestForms('/form_builder/1/forms.json');
  dispatch({ type: 'FORMS__FORMS_RECEIVED', updates: news ?? {} });
};

/** Says so when the list can't be had. */
export async function requestForms(address: string) {
  try {
    const answer = await checkedRequest<ListAnswer>(address);
    if (!answer?.forms) throw new Error(phrase('encountered_error'));
    return { forms: answer.forms, cachedTime: answer.t ?? null };
  } catch (error) {
    errorMsg(error);
    return undefined;
  }
}

/** Stores a new form or a copy, then goes on editing it as the server has it. */
export const saveNewForm =
  (form: FormDefinition): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch({ type: 'FORMS__SAVE_NEW_FORM' });
    try {
      const body = JSON.stringify({ ...form, save_fields: 1, creation_override: 1 });
      const answer = await checkedRequest<SavedAnswer>('/forms.json', { method: 'POST', body });
      if (!answer?.form) throw new Error(phrase('encountered_error'));
      const saved = { ...answer.form, loops: [] };
      errorMsg(phrase('form_saved'));
      dispatch({ type: 'FORMS__NEW_FORM_SAVED', updates: { forms: [...getState().forms.forms, saved] } });
      dispatch(setFormBuilderView('edit', { currentForm: saved, roomsCount: 0 }));
    } catch (error) {
      errorMsg(error);
      dispatch({ type: 'FORMS__FAILED' });
    }
  };

let reloadTimer: number | undefined;

/** Stores a changed form; the page then starts anew, since everything that was drawn with the old one is out of date. */
export const saveEditForm =
  (formId: number, form: FormDefinition): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch({ type: 'FORMS__SAVE_EDIT_FORM' });
    try {
      const body = JSON.stringify({ ...form, save_fields: 1 });
      const answer = await checkedRequest<SavedAnswer>(`/forms/${formId}.json`, { method: 'PUT', body });
      errorMsg(phrase('form_saved'));
      if (answer?.form) {
        const forms = updateFormsInState(getState().forms.forms, answer.form);
        dispatch({ type: 'FORMS__EDIT_FORM_SAVED', updates: { forms, currentForm: answer.form } });
      }
      window.clearTimeout(reloadTimer);
      reloadTimer = window.setTimeout(reload, RELOAD_DELAY);
    } catch (error) {
      errorMsg(error);
      dispatch({ type: 'FORMS__FAILED' });
    }
  };

/** The saved form in its old place, with the rooms that are known to use it. */
const updateFormsInState = (forms: FormDefinition[], saved: FormDefinition) =>
  forms.map((form) => (form.form_id === saved.form_id ? { ...saved, loops: form.loops } : form));

export const deleteForm =
  (formId: number): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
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
