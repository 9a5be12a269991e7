import { Checkbox, CheckboxVariant, Container } from 'app/_components/FormElements';
import { TextOption } from 'app/plugins/PluginSettings/OptionFields';
import { usePluginSettings } from 'app/plugins/PluginSettings/PluginSettingsContext';
import { withUpdatePluginSettingsWrapper } from 'app/plugins/PluginSettings/withUpdatePluginSettingsWrapper';
import { useState } from 'react';
import { AdvanceLinkSettings } from './AdvanceLinkSettings';
import { IconSelectUpload } from './IconSelectUpload';
import type { MenuLinkOptions } from './MenuLinkOptions';
import { MobileSettings } from './MobileSettings';

export default withUpdatePluginSettingsWrapper(() => {
  const { options, setOption } = usePluginSettings();
  const { iconUrl } = options as MenuLinkOptions;
  const [showsMore, setShowsMore] = useState(false);
  return (
    <>
      <TextOption name="title" label="Link name" />
      <Container>
        <IconSelectUpload
          iconUrl={iconUrl}
          onFileUploaded={(url) => setOption({ name: 'iconUrl', value: url })}
        />
      </Container>
      <Checkbox
        inlineLabel
        label="Show more"
        variant={CheckboxVariant.switch}
        checked={showsMore}
        onChange={(_event, checked) => setShowsMore(checked)}
      />
      {showsMore && (
        <>
          <AdvanceLinkSettings />
          <MobileSettings />
        </>
      )}
    </>
  );
});
