/*
 * Holds the edits of a settings form and works out what to save. For display, the edits are laid
 * over the saved options. For saving, mergeWithCurrent fetches the record again and merges the
 * version the form was opened with, the edits and the current record. The opened version is fixed
 * at mount, so showing another plug-in needs a new mount.
 */
import { useApolloClient } from '@apollo/client/react';
import { useUnsavedGuard } from 'app/_helpers/hooks/useUnsavedGuard';
import { asWhole, byPart, type Merge } from 'app/_helpers/mergeVersions';
import { GET_ALL_PLUGINS } from 'app/graphql/hooks/plugins/query/useAllPlugins';
import { mergeUsersAndGroups } from 'app/graphql/hooks/search';
import { type ReactNode, useCallback, useMemo, useState } from 'react';
import {
  type AccessRule,
  type PluginOptions,
  type PluginSettings,
  PluginSettingsContext,
} from './PluginSettingsContext';

const EVERYBODY: AccessRule = { security: 'all', includeUserGroupIds: [], excludeUserGroupIds: [] };

const mergeAudiences = mergeUsersAndGroups as Merge<unknown>;
const mergeRules = byPart<AccessRule>({
  merges: { includeUserGroupIds: mergeAudiences, excludeUserGroupIds: mergeAudiences },
});

/**
 * The two kinds of edits are kept apart because they merge differently: whole goes through
 * mergeOptions against the opened version, while single overwrites just its own keys in the
 * current record.
 */
interface Changes {
  /** Replaces all options. */
  whole?: PluginOptions;
  single?: PluginOptions;
}

/**
 * With saved {a: 1, b: 2} and single {b: 3}, the result is {a: 1, b: 3}. Whole takes the place of
 * saved, and single still goes on top. Without single, whole is returned without spreading it, so
 * a list stays a list.
 */
const withChanges = (saved: PluginOptions | null | undefined, { whole, single }: Changes): PluginOptions =>
  single ? { ...(whole ?? saved), ...single } : (whole ?? saved ?? {});

interface ProviderProps {
  defaultOptions: PluginOptions | null | undefined;
  pluginId: number;
  type?: string;
  acl?: AccessRule | null;
  /** For a form that replaces all options at once. */
  mergeOptions?: Merge<unknown>;
  children: ReactNode;
}

/** Keeps the administrator's changes apart from the record, so that they survive a refetch. */
export function PluginSettingsContextProvider({
  defaultOptions,
  pluginId,
  type,
  acl: savedRule,
  mergeOptions = asWhole,
  children,
}: ProviderProps) {
  const client = useApolloClient();
  const [changes, setChanges] = useState<Changes>({});
  /** What the form was opened with. A colleague may have saved a newer version since. */
  const [opened] = useState({ options: defaultOptions, savedRule, rule: savedRule ?? EVERYBODY });
  const [acl, setACL] = useState(opened.rule);
  const [isUploading, setUploading] = useState(false);

  // Replacing everything drops earlier single changes, since they belonged to the options that are
  // now gone. Single changes made afterwards are added on top of whole. An empty name counts as no
  // name.
  const setOption = useCallback<PluginSettings['setOption']>(({ name, value }) => {
    if (!name) setChanges({ whole: value as PluginOptions });
    else setChanges(({ whole, single }) => ({ whole, single: { ...single, [name]: value } }));
  }, []);

  const settings = useMemo(() => {
    const options = withChanges(defaultOptions, changes);
    const mergeWithCurrent = async () => {
      // A plug-in that is converted to another type starts without its former options.
      if (defaultOptions === undefined) return { options, acl };
      // Bypasses the cache, whose record may be as old as the form.
      const { data } = await client.query({ query: GET_ALL_PLUGINS, fetchPolicy: 'network-only' });
      const current = data?.getAllPlugins.find(({ id }) => id === pluginId);
      if (!current) return { options, acl };
      const now = current.options as PluginOptions | null;
      const { whole, single } = changes;
      const merged = whole && mergeOptions({ base: opened.options, edited: whole, now });
      return {
        options: withChanges(now, { whole: merged as PluginOptions | undefined, single }),
        acl: mergeRules({ base: opened.rule, edited: acl, now: current.acl ?? EVERYBODY }),
      };
    };
    // Compares with the stored rule, not with the fallback, so a plug-in without a stored rule
    // counts as changed from the start.
    const hasACLChanged = !isSame(opened.savedRule, acl);
    const hasChanged = hasACLChanged || !isSame(defaultOptions ?? {}, options);
    return {
      pluginId,
      type,
      options,
      setOption,
      hasChanged,
      mergeWithCurrent,
      acl,
      setACL,
      hasACLChanged,
      isUploading,
      setUploading,
    };
  }, [client, changes, defaultOptions, opened, mergeOptions, acl, pluginId, type, setOption, isUploading]);
  // The form can differ from the record without any edit, for example when there is no stored
  // rule, so the guard also asks for an actual change.
  const isEdited = settings.hasChanged && Boolean(changes.whole ?? changes.single ?? acl !== opened.rule);
  useUnsavedGuard(() => isEdited);
  return <PluginSettingsContext value={settings}>{children}</PluginSettingsContext>;
}

/**
 * Compares the JSON text, so the order of keys matters: {a: 1, b: 2} and {b: 2, a: 1} count as
 * different.
 */
const isSame = (saved: unknown, edited: unknown) => JSON.stringify(saved) === JSON.stringify(edited);
