/*
 * Edits the `html` option, which `HomeBlurb` shows in place of the default introduction.
 */
import { HtmlOption } from 'app/plugins/PluginSettings/OptionFields';
import { withUpdatePluginSettingsWrapper } from 'app/plugins/PluginSettings/withUpdatePluginSettingsWrapper';

export default withUpdatePluginSettingsWrapper(() => (
  <HtmlOption name="html" label="HomeBlurb HTML (use Code View <>)" />
));
