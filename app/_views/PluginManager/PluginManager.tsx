/*
 * Fetches the plug-ins and spreads them over three tabs, one for each group in the result. The
 * state of the open forms is created here, above the tabs, and handed down through the context.
 * Cards change it from below, while this component reads the same state to decide which tabs to
 * keep.
 */
import { Loader } from 'app/_components/elements';
import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { ScrollAdjustableTabHeader } from 'app/_components/ScrollAdjustableTabHeader';
import { useAllPlugins } from 'app/graphql/hooks/plugins';
import { OpenFormsContext, useOpenForms } from './OpenFormsContext';
import { LegacyPlugins, MenuLinkPlugins, RedesignPlugins } from './pluginLists';

/** The page where administrators turn the organization's plug-ins on and off, and edit them. */
export function PluginManager() {
  const { loading, error, data, refetch } = useAllPlugins();
  // Called before the early returns, since React needs the same hooks in the same order on every
  // render.
  const forms = useOpenForms();
  if (loading) return <Loader isRelative size={32} text="Loading all plugins" />;
  if (error) return <FailedLoad error={error} onRetry={refetch} />;

  // `id` is both the tab's id and the key into `data`, so it must match a field of the query
  // result. One open form is enough to set `isKept`; an empty group gives false.
  const panel = (id: keyof typeof data, label: string, List: typeof MenuLinkPlugins) => ({
    id,
    label,
    component: <List plugins={data[id]} />,
    isKept: data[id].some(forms.isOpen),
    // The tab has no URL, so a click only selects it.
    onClick: () => undefined,
  });
  return (
    <OpenFormsContext value={forms}>
      <ScrollAdjustableTabHeader
        tabs={[
          panel('menuLinkPlugins', 'Menu Link Plugins', MenuLinkPlugins),
          panel('redesignPlugins', 'Redesign Plugins', RedesignPlugins),
          panel('legacyPlugins', 'Legacy Plugins', LegacyPlugins),
        ]}
      />
    </OpenFormsContext>
  );
}
