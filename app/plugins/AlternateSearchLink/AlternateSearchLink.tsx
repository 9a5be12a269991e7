import { preloadable } from 'app/_helpers/preloadable';
import { PluginType } from 'app/graphql/hooks/plugins/pluginType';
import { PluginSlot } from 'app/plugins/PluginSlot';

const Content = preloadable(() => import('./AlternateSearchLinkContent'));

/** A link to another search, below the keyword of the search page. */
export const AlternateSearchLink = () => (
  <PluginSlot type={PluginType.AlternateSearchLink}>{(plugins) => <Content plugins={plugins} />}</PluginSlot>
);
