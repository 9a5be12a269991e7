import { SET_SUPPORT_CATEGORIES } from 'app/_actions/supportActions';
import { tableReducer } from './tableReducer';

export interface SupportType {
  label: string;
  value: number;
  key: number;
}

/** Used if the server has no categories. */
export const initialSupportTypes: SupportType[] = [{ label: 'Issue', value: 1, key: 1 }];

const initialState = { submitting: false, supportTypes: [] as SupportType[] };

/** The categories of a support request. */
export default tableReducer<typeof initialState, { categories: SupportType[] }>(initialState, {
  [SET_SUPPORT_CATEGORIES]: (state, { categories }) => ({ ...state, supportTypes: categories }),
});
