export { useAddLDAPAuth, useSetLanguage, useSetShowHideSetting } from './mutations';
export { useExternalSyncSettings } from './query';
export { useEditorSettings } from './query/useEditorSettings';
export { useShowHideSetting } from './query/useShowHideSetting';
export { useAppSettings, useSettings } from './SettingsContext';
export { Translate } from './TranslationContext';
