/*
 * Offers a checkbox that reveals the field for a custom logo URL.
 */
import { Checkbox } from 'app/_components/FormElements';
import { TextOption } from 'app/plugins/PluginSettings/OptionFields';
import { usePluginSettings } from 'app/plugins/PluginSettings/PluginSettingsContext';
import { withUpdatePluginSettingsWrapper } from 'app/plugins/PluginSettings/withUpdatePluginSettingsWrapper';
import { useState } from 'react';

/** Without a URL, the plug-in shows the tenant's logo. */
export default withUpdatePluginSettingsWrapper(() => {
  const { options, setOption } = usePluginSettings();
  // The saved option only sets the initial state. After that the checkbox has its own, so the
  // field can show before a URL exists.
  const [isCustom, setCustom] = useState(Boolean(options.logoSrc));
  // Ticking saves nothing, while unticking overwrites the URL, so ticking again doesn't bring it
  // back.
  const toggle = (checked: boolean) => {
    setCustom(checked);
    if (!checked) setOption({ name: 'logoSrc', value: '' });
  };
  return (
    <>
      <Checkbox
        inlineLabel
        label="Show custom App logo?"
        checked={isCustom}
        onChange={(_event, checked) => toggle(checked)}
      />
      {isCustom && <TextOption name="logoSrc" label="Custom URL:" />}
    </>
  );
});
