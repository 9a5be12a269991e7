import { useApolloClient } from '@apollo/client/react';
import { useUnsavedGuard } from 'app/_helpers/hooks/useUnsavedGuard';
import { GET_ALL_PLUGINS } from 'app/graphql/hooks/plugins/query/useAllPlugins';
import { type ReactNode, useCallback, useMemo, useState } from 'react';
import {
  type AccessRule,
  type PluginOptions,
  type PluginSettings,
  PluginSettingsContext,
} from './PluginSettingsContext';

const EVERYBODY: AccessRule = { security: 'all', includeUserGroupIds: [], excludeUserGroupIds: [] };

interface Changes {
  /** Replaces all options. */
  whole?: PluginOptions;
  single?: PluginOptions;
}

const withChanges = (saved: PluginOptions | null | undefined, { whole, single }: Changes): PluginOptions =>
  single ? { ...(whole ?? saved), ...single } : (whole ?? saved ?? {});

interface ProviderProps {
  defaultOptions: PluginOptions | null | undefined;
  pluginId: number;
  type?: string;
  acl?: AccessRule | null;
  children: ReactNode;
}

/** Keeps the administrator's changes apart from the record, so that they survive a refetch. */
export function PluginSettingsContextProvider({
  defaultOptions,
  pluginId,
  type,
  acl: savedRule,
  children,
}: ProviderProps) {
  const client = useApolloClient();
  const [changes, setChanges] = useState<Changes>({});
  const [changedRule, setChangedRule] = useState<AccessRule>();
  const [isUploading, setUploading] = useState(false);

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
    const options = withChanges(defaultOptions, changes);
    const readOptions = async () => {
      // A plug-in that is converted to another type starts without its former options.
      if (defaultOptions === undefined) return options;
      const { data } = await client
        .query({ query: GET_ALL_PLUGINS, fetchPolicy: 'network-only' })
        .catch(() => ({ data: undefined }));
      const newest = data?.getAllPlugins.find(({ id }) => id === pluginId);
      return newest ? withChanges(newest.options as PluginOptions | null, changes) : options;
    };
    const hasACLChanged = !isSame(savedRule, acl);
    const hasChanged = hasACLChanged || !isSame(defaultOptions ?? {}, options);
    return {
      pluginId,
      type,
      options,
      setOption,
      hasChanged,
      readOptions,
      acl,
      setACL,
      hasACLChanged,
      isUploading,
      setUploading,
    };
  }, [client, changes, defaultOptions, savedRule, acl, pluginId, type, setOption, setACL, isUploading]);
  const isEdited = settings.hasChanged && Boolean(changes.whole ?? changes.single ?? changedRule);
  useUnsavedGuard(() => isEdited);
  return <PluginSettingsContext value={settings}>{children}</PluginSettingsContext>;
}

const isSame = (saved: unknown, edited: unknown) => JSON.stringify(saved) === JSON.stringify(edited);
