import { Loader } from 'app/_components/elements';
import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { ScrollAdjustableTabHeader } from 'app/_components/ScrollAdjustableTabHeader';
import { useAllPlugins } from 'app/graphql/hooks/plugins';
import type { ReactNode } from 'react';
import { LegacyPlugins, MenuLinkPlugins, RedesignPlugins } from './pluginLists';

/** A tab without an address of its own: a click only selects it. */
const panel = (id: string, label: string, component: ReactNode) => ({
  id,
  label,
  component,
  onClick: () => undefined,
});

/** Where administrators switch the organisation's plug-ins on and off, and change them. */
export function PluginManager() {
  const { loading, error, data, refetch } = useAllPlugins();
  if (loading) return <Loader isRelative size={32} text="Loading all plugins" />;
  if (error) return <FailedLoad error={error} onRetry={refetch} />;
  const { menuLinkPlugins, redesignPlugins, legacyPlugins } = data;
  return (
    <ScrollAdjustableTabHeader
      tabs={[
        panel('menuLinkPlugins', 'Menu Link Plugins', <MenuLinkPlugins plugins={menuLinkPlugins} />),
        panel('redesignPlugins', 'Redesign Plugins', <RedesignPlugins plugins={redesignPlugins} />),
        panel('legacyPlugins', 'Legacy Plugins', <LegacyPlugins plugins={legacyPlugins} />),
      ]}
    />
  );
}
