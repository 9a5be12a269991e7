import type { GetAllPluginsQuery } from '__generated__/operations';
import { createContext, useContext } from 'react';

/** Each plug-in type has its own; that of the shortcuts above the home feed is a list. */
export type PluginOptions = Record<string, unknown>;

/** Who sees a plug-in. */
export type AccessRule = Omit<GetAllPluginsQuery['getAllPlugins'][number]['acl'], '__typename'>;

export interface PluginSettings {
  pluginId: number;
  /** The options with the administrator's changes. */
  options: PluginOptions;
  /** Changes one option; without a name, the value takes the place of all. */
  setOption: (option: { name?: string | null; value: unknown }) => void;
  hasChanged: boolean;
  /** The options to save: the changes made on what the server has by now, which a colleague may have changed. */
  readOptions: () => Promise<PluginOptions>;
  /** What a save makes of the plug-in; nothing leaves its type as it is. */
  type?: string;
  acl: AccessRule;
  setACL: (change: (rule: AccessRule) => AccessRule) => void;
  hasACLChanged: boolean;
  /** A file that one of the options will name is on its way, and the save waits for it. */
  isUploading: boolean;
  setUploading: (isUploading: boolean) => void;
}

export const PluginSettingsContext = createContext<PluginSettings | undefined>(undefined);

/** What a settings form shows and changes. */
export function usePluginSettings() {
  const settings = useContext(PluginSettingsContext);
  if (!settings) throw new Error('A settings form stands inside withUpdatePluginSettingsWrapper.');
  return settings;
}
