/*
 * Edits formId, which decides the posts that get the print button. The 0 shown at first matches
 * the fallback in useIsPostPrinterPluginActive.
 */
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { TextOption } from 'app/plugins/PluginSettings/OptionFields';
import { withUpdatePluginSettingsWrapper } from 'app/plugins/PluginSettings/withUpdatePluginSettingsWrapper';

export default withUpdatePluginSettingsWrapper(() => (
  <TextOption name="formId" label={<Translate id="form_id" />} unset={0} />
));
