/*
 * Creates the Redux action that carries a list of support categories.
 */
import type { SupportType } from 'app/_reducers/supportRequestReducer';

export const SET_SUPPORT_CATEGORIES = 'SET_SUPPORT_CATEGORIES';

export const setCategories = (categories: SupportType[]) => ({ type: SET_SUPPORT_CATEGORIES, categories });
