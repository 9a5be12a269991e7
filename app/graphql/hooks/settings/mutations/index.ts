export { useAddLDAPAuth } from './useAddLDAPAuth';
export { useSetLanguage } from './useSetLanguage';
export { useSetShowHideSetting } from './useSetShowHideSetting';
