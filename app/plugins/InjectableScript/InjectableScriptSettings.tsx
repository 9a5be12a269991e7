import type { PhraseId } from '__generated__/phrases';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { ChoiceOption, TextOption } from 'app/plugins/PluginSettings/OptionFields';
import { usePluginSettings } from 'app/plugins/PluginSettings/PluginSettingsContext';
import { withUpdatePluginSettingsWrapper } from 'app/plugins/PluginSettings/withUpdatePluginSettingsWrapper';
import { T6 } from 'app/theme/typography';
import { InjectableType } from './types';

const InjectableTypesOptions = [
  { value: InjectableType.intercomChat, label: <Translate id="intercom_chat" /> },
  { value: InjectableType.facebookPixel, label: <Translate id="facebook_pixel" /> },
  { value: InjectableType.googlePixel, label: <Translate id="google_pixel" /> },
  { value: InjectableType.adTaxi, label: <Translate id="ad_taxi" /> },
  { value: InjectableType.upscope, label: <Translate id="upscope" /> },
  { value: InjectableType.genericUrl, label: <Translate id="url" /> },
];

/** The options of each service, with their labels. */
const SettingTypeMap: Record<string, Record<string, PhraseId>> = {
  [InjectableType.intercomChat]: { intercomAppId: 'intercom_app_id' },
  [InjectableType.facebookPixel]: { pixelId: 'pixel_id' },
  [InjectableType.googlePixel]: { pixelId: 'pixel_id' },
  [InjectableType.adTaxi]: { siteId: 'site_id' },
  [InjectableType.upscope]: { upscopeId: 'upscope_id' },
  [InjectableType.genericUrl]: { url: 'url', tagId: 'script_tag_id' },
};

export default withUpdatePluginSettingsWrapper(() => {
  const { type = InjectableType.wip } = usePluginSettings().options as { type?: string };
  return (
    <>
      <ChoiceOption name="type" label={<Translate id="type" />} options={InjectableTypesOptions} />
      {type === InjectableType.wip && <T6>[WIP]</T6>}
      {Object.entries(SettingTypeMap[type] ?? {}).map(([name, label]) => (
        <TextOption key={name} name={name} label={<Translate id={label} />} />
      ))}
    </>
  );
});
