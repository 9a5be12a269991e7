/*
 * Shows a legacy plug-in's ID, type and config code, and lets an administrator choose a current
 * type and fill in its settings. The switch saves nothing: it records in the shared open forms
 * context whether the conversion part is shown. Choosing a type then brings up the matching
 * SettingsForm, which receives the plug-in's ID.
 */
import { Checkbox, CheckboxVariant, Select } from 'app/_components/FormElements';
import { PluginType } from 'app/graphql/hooks/plugins/pluginType';
import type { ManagedPlugin } from 'app/graphql/hooks/plugins/query/useAllPlugins';
import { fadeIn } from 'app/theme/fadeIn';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { useState } from 'react';
import { SettingsForm, StyledCard, StyledHeader, StyledTitle } from './cardParts';
import { useOpenFormsContext } from './OpenFormsContext';

/**
 * The type itself doubles as the label, so these names appear untranslated.
 */
const currentlyAllowedPlugins = [
  PluginType.HomeFeedApps,
  PluginType.HomeBlurb,
  PluginType.TermsAndConditions,
  PluginType.HomeScreen,
  PluginType.HeaderLeftLogo,
  PluginType.MainPane,
].map((type) => ({ value: type, label: type }));

/** A plug-in of the legacy framework, which can be converted to a current type. */
export function LegacyPluginCard({ plugin }: { plugin: ManagedPlugin }) {
  const { id, options } = plugin;
  // Without options, both values are undefined and their lines show just the label.
  const { pluginUniqueId, legacyConfigCode } = (options ?? {}) as Record<string, string | undefined>;
  const { isOpen, setOpen } = useOpenFormsContext();
  const isOn = isOpen(plugin);
  // Empty until a type is chosen, which keeps the settings form unmounted.
  const [type, setType] = useState('');
  // The key on SettingsForm remounts it when the type changes, so input for one type is not
  // carried over to another.
  return (
    <StyledCard>
      <StyledHeader>
        <StyledTitle>
          <div>
            <T6>ID: {id}</T6>
          </div>
          <T6>LegacyType: {pluginUniqueId}</T6>
        </StyledTitle>
        <Checkbox
          inlineLabel
          label="Turn on for redesign"
          variant={CheckboxVariant.switch}
          checked={isOn}
          onChange={(_event, checked) => setOpen(plugin, checked)}
        />
      </StyledHeader>
      {/* Hidden instead of unmounted, so that the input is kept. */}
      <StyledConversion hidden={!isOn}>
        <Select
          label="Select plugin type"
          options={currentlyAllowedPlugins}
          value={type}
          onChange={({ target }) => setType(String(target.value))}
        />
        {type && (
          <div>
            <T6>Settings:</T6>
            <SettingsForm key={type} formType={type} type={type} pluginId={id} options={undefined} />
          </div>
        )}
      </StyledConversion>
      <T6>Legacy Config Code: {legacyConfigCode}</T6>
    </StyledCard>
  );
}

/**
 * The display set here would override the browser's own rule for hidden elements, hence the
 * explicit rule. Showing the element again restarts the fade.
 */
const StyledConversion = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  padding: 0.5rem 0;
  animation: ${fadeIn} 350ms;
  &[hidden] {
    display: none;
  }
`;
