import type { FormDefinition } from 'app/_components/FormBuilder/Utils/formDefinition';
import type { LegacyAction } from './actions';

/** The list, the choice of a form type, and the editor for a new, stored or copied form. */
export type FormBuilderView = 'forms' | 'create' | 'new' | 'edit' | 'clone';

export interface FormsState {
  forms: FormDefinition[];
  loading: boolean;
  /** The error that kept the list from loading. */
  failure: string | null;
  view: FormBuilderView;
  /** The form that is being edited. */
  currentForm: FormDefinition | null;
  /** How many rooms use the form; read by external scripts. */
  roomsCount: number;
  /** When the list was loaded, in seconds of the server's clock. */
  cachedTime: number | null;
}

export type FormsAction =
  | {
      type:
        | 'FORMS__GET_FORMS'
        | 'FORMS__SAVE_NEW_FORM'
        | 'FORMS__SAVE_EDIT_FORM'
        | 'FORMS__EDIT_FORM_SAVED'
        | 'FORMS__DELETE_FORM';
    }
  | { type: 'FORMS__FAILED'; updates?: Partial<FormsState> }
  | {
      type: 'FORMS__FORMS_RECEIVED' | 'FORMS__FORM_DELETED' | 'FORMS__NEW_FORM_SAVED';
      updates: Partial<FormsState>;
    }
  | { type: 'FORMS__SET_VIEW' | 'FORMS__RESET_VIEW'; view: FormBuilderView; options?: Partial<FormsState> };

const initialState: FormsState = {
  forms: [],
  loading: true,
  failure: null,
  view: 'forms',
  currentForm: null,
  roomsCount: 0,
  cachedTime: null,
};

export function formBuilderReducer(state = initialState, action: LegacyAction): FormsState {
  switch (action.type) {
    case 'FORMS__GET_FORMS':
    case 'FORMS__SAVE_NEW_FORM':
    case 'FORMS__SAVE_EDIT_FORM':
    case 'FORMS__DELETE_FORM':
      return { ...state, loading: true };
    // A late response with the list must not close the editor.
    case 'FORMS__FORMS_RECEIVED':
    case 'FORMS__FAILED':
    case 'FORMS__NEW_FORM_SAVED':
      return { ...state, loading: false, ...action.updates };
    // The page is about to reload, so nothing else can be started.
    case 'FORMS__EDIT_FORM_SAVED':
      return { ...state, loading: true, view: 'forms', currentForm: null };
    case 'FORMS__FORM_DELETED':
      return { ...state, loading: false, view: 'forms', ...action.updates };
    case 'FORMS__SET_VIEW':
    case 'FORMS__RESET_VIEW':
      return { ...state, view: action.view, currentForm: null, ...action.options };
    default:
      return state;
  }
}
