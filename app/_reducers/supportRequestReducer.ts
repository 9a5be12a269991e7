import type { LegacyAction } from './actions';

interface SupportType {
  label: string;
  value: number;
  key: number;
}

export interface SupportRequestState {
  submitting: boolean;
  supportTypes: SupportType[];
}

export interface SupportRequestAction {
  type: 'SET_SUPPORT_CATEGORIES';
  categories: SupportType[];
}

/** Where the server names none. */
export const initialSupportTypes: SupportType[] = [{ label: 'Issue', value: 1, key: 1 }];

const initialState: SupportRequestState = { submitting: false, supportTypes: [] };

/** What members can ask for help with. */
export default function supportRequestReducer(
  state = initialState,
  action: LegacyAction,
): SupportRequestState {
  return action.type === 'SET_SUPPORT_CATEGORIES' ? { ...state, supportTypes: action.categories } : state;
}
