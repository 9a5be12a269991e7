export { useAddLinkToFavorites } from './mutations/useAddLinkToFavorites';
export { useRemoveLinkFromFavorites } from './mutations/useRemoveLinkFromFavorites';
export { useToggleCategoryOpenState } from './mutations/useToggleCategoryOpenState';
export { useUpdateMenuFromEdit } from './mutations/useUpdateMenuFromEdit';
export { useAllMenuLinks } from './query/useAllMenuLinks';
export { GET_MY_MENU, useMenu } from './query/useMenu';
export { useMenuPluginsSettings } from './query/useMenuPluginsSettings';
export { USE_MENU_UPDATES_SUBSCRIPTION } from './subscriptions/useMenuUpdates';
