import type { SupportRequestAction } from 'app/_reducers/supportRequestReducer';

export const setCategories = (categories: SupportRequestAction['categories']): SupportRequestAction => ({
  type: 'SET_SUPPORT_CATEGORIES',
  categories,
});
