import { TextOption } from 'app/plugins/PluginSettings/OptionFields';
import { withUpdatePluginSettingsWrapper } from 'app/plugins/PluginSettings/withUpdatePluginSettingsWrapper';

export default withUpdatePluginSettingsWrapper(() => <TextOption name="url" label="Homepage URL" />);
