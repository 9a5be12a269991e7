import { SET_SUPPORT_CATEGORIES } from 'app/_actions/supportActions';
import { tableReducer } from './tableReducer';

export interface SupportType {
  label: string;
  value: number;
  key: number;
}

/** Where the server names none. */
export const initialSupportTypes: SupportType[] = [{ label: 'Issue', value: 1, key: 1 }];

const initialState = { submitting: false, supportTypes: [] as SupportType[] };

/** What members can ask for help with. */
export default tableReducer<typeof initialState, { categories: SupportType[] }>(initialState, {
  [SET_SUPPORT_CATEGORIES]: (state, { categories }) => ({ ...state, supportTypes: categories }),
});
