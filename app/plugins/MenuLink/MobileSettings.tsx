import { Checkbox, Container } from 'app/_components/FormElements';
import { CheckboxOption, TextOption } from 'app/plugins/PluginSettings/OptionFields';
import { usePluginSettings } from 'app/plugins/PluginSettings/PluginSettingsContext';
import type { MenuLinkOptions } from './MenuLinkOptions';
import { StyledFields } from './StyledFields';

/** Options for the phone app. */
export function MobileSettings() {
  const { options, setOption } = usePluginSettings();
  const { desktopOnly = false, hasCustomMobileUrl } = options as MenuLinkOptions;
  return (
    <StyledFields>
      <Container label="Device settings">
        <StyledFields>
          <Checkbox
            inlineLabel
            label="Allow on mobile and tablets (native)"
            checked={!desktopOnly}
            onChange={() => setOption({ name: 'desktopOnly', value: !desktopOnly })}
          />
          {!desktopOnly && (
            <CheckboxOption name="hasCustomMobileUrl" label="Different link on native device?" />
          )}
          {!desktopOnly && hasCustomMobileUrl && (
            <TextOption name="mobileUrl" label="Mobile and table device link" />
          )}
        </StyledFields>
      </Container>
    </StyledFields>
  );
}
