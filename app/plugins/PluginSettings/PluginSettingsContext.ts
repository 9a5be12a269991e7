import type { GetAllPluginsQuery } from '__generated__/operations';
import { createContext, useContext } from 'react';

/** The options of a plug-in, which depend on its type. Those of the shortcuts above the home feed are a list. */
export type PluginOptions = Record<string, unknown>;

/** Who sees a plug-in. */
export type AccessRule = Omit<GetAllPluginsQuery['getAllPlugins'][number]['acl'], '__typename'>;

export interface PluginSettings {
  pluginId: number;
  /** The options with the administrator's changes. */
  options: PluginOptions;
  /** Changes one option. Without a name, the value replaces all options. */
  setOption: (option: { name?: string | null; value: unknown }) => void;
  hasChanged: boolean;
  /**
   * The options and access rule to save: the administrator's changes merged with the server's current record, which a
   * colleague may have edited.
   */
  mergeWithCurrent: () => Promise<{ options: PluginOptions; acl: AccessRule }>;
  /** The type that the plug-in gets when it is saved. Undefined keeps its type. */
  type?: string;
  acl: AccessRule;
  setACL: (change: (rule: AccessRule) => AccessRule) => void;
  hasACLChanged: boolean;
  /** A file for one of the options is still uploading, so saving has to wait. */
  isUploading: boolean;
  setUploading: (isUploading: boolean) => void;
}

export const PluginSettingsContext = createContext<PluginSettings | undefined>(undefined);

/** What a settings form shows and changes. */
export function usePluginSettings() {
  const settings = useContext(PluginSettingsContext);
  if (!settings) throw new Error('usePluginSettings needs the withUpdatePluginSettingsWrapper');
  return settings;
}
