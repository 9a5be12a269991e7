import { type ReactNode, useCallback, useMemo, useState } from 'react';
import {
  type AccessRule,
  type PluginOptions,
  type PluginSettings,
  PluginSettingsContext,
} from './PluginSettingsContext';

const EVERYBODY: AccessRule = { security: 'all', includeUserGroupIds: [], excludeUserGroupIds: [] };

interface ProviderProps {
  defaultOptions: PluginOptions | null | undefined;
  pluginId: number;
  type?: string;
  acl?: AccessRule | null;
  children: ReactNode;
}

/** Holds an administrator's changes over the record, so that they stay when a newer record arrives. */
export function PluginSettingsContextProvider({
  defaultOptions,
  pluginId,
  type,
  acl: savedRule,
  children,
}: ProviderProps) {
  const [changes, setChanges] = useState<{ whole?: PluginOptions; single?: PluginOptions }>({});
  const [changedRule, setChangedRule] = useState<AccessRule>();

  const setOption = useCallback<PluginSettings['setOption']>(({ name, value }) => {
    if (!name) setChanges({ whole: value as PluginOptions });
    else setChanges(({ whole, single }) => ({ whole, single: { ...single, [name]: value } }));
  }, []);
  const acl = changedRule ?? savedRule ?? EVERYBODY;
  const setACL = useCallback<PluginSettings['setACL']>(
    (change) => setChangedRule((rule) => change(rule ?? savedRule ?? EVERYBODY)),
    [savedRule],
  );

  const settings = useMemo(() => {
    const whole = changes.whole ?? defaultOptions ?? {};
    const options = changes.single ? { ...whole, ...changes.single } : whole;
    const hasACLChanged = !isSame(savedRule, acl);
    const hasChanged = hasACLChanged || !isSame(defaultOptions ?? {}, options);
    return { pluginId, type, options, setOption, hasChanged, acl, setACL, hasACLChanged };
  }, [changes, defaultOptions, savedRule, acl, pluginId, type, setOption, setACL]);
  return <PluginSettingsContext value={settings}>{children}</PluginSettingsContext>;
}

const isSame = (saved: unknown, edited: unknown) => JSON.stringify(saved) === JSON.stringify(edited);
