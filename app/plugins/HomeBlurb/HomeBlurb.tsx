/*
 * Chooses between the plug-in's HTML and the translated introduction, and renders either as
 * message content.
 */
import { MessageHTMLContent } from 'app/_components/HTMLContent';
import { usePlugins } from 'app/graphql/hooks/plugins';
import { PluginType } from 'app/graphql/hooks/plugins/pluginType';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { PluginSlot } from 'app/plugins/PluginSlot';
import { T4 } from 'app/theme/typography';

/** The welcome text of the home page: the administrators' text, otherwise the default. */
export function HomeBlurb() {
  const { loading, data } = usePlugins({ type: PluginType.HomeBlurb });
  const introduction = useTranslate({ id: 'home_intro_paragraph' });
  // Showing the default now could make it flash before the administrators' text replaces it.
  if (loading) return null;
  // The presence of a record decides, not its text, so a record without `html` doesn't bring back
  // the default.
  if (data.length > 0)
    return (
      <PluginSlot type={PluginType.HomeBlurb}>
        {([blurb]) => {
          // Only the first record is shown.
          const { html = '' } = (blurb?.typeSpecificProps ?? {}) as { html?: string };
          return <MessageHTMLContent textContent={html} keepLinkStyle isPlugin />;
        }}
      </PluginSlot>
    );
  return (
    <T4 as="div">
      <MessageHTMLContent textContent={introduction} />
    </T4>
  );
}
