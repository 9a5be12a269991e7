/*
 * Renders the lazily imported terms dialog in the plug-in's slot and passes on the slot's plug-in
 * records, which hold the HTML to show.
 */
import { preloadable } from 'app/_helpers/preloadable';
import { PluginType } from 'app/graphql/hooks/plugins/pluginType';
import { PluginSlot } from 'app/plugins/PluginSlot';

const Content = preloadable(() => import('./TermsAndConditionsContent'));

export const TermsAndConditions = () => (
  <PluginSlot type={PluginType.TermsAndConditions}>{(plugins) => <Content plugins={plugins} />}</PluginSlot>
);
