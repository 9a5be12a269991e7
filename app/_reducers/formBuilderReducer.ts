import type { FormDefinition } from 'app/_components/FormBuilder/Utils/formDefinition';
import type { LegacyAction } from './actions';

/** The list, the choice of a type, and the editor on a new, a stored or a copied form. */
export type FormBuilderView = 'forms' | 'create' | 'new' | 'edit' | 'clone';

export interface FormsState {
  forms: FormDefinition[];
  loading: boolean;
  /** Why there is no list. */
  failure: string | null;
  view: FormBuilderView;
  /** What the editor works on. */
  currentForm: FormDefinition | null;
  /** How many rooms use it; for outside scripts. */
  roomsCount: number;
  /** When the list was loaded, in the server's seconds. */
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
    // A list that comes late leaves an open editor open.
    case 'FORMS__FORMS_RECEIVED':
    case 'FORMS__FAILED':
    case 'FORMS__NEW_FORM_SAVED':
      return { ...state, loading: false, ...action.updates };
    // The page starts anew in a moment, so nothing may be begun on it.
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
