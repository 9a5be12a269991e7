import { useAllMenuLinks } from 'app/graphql/hooks/menu';
import { usePluginSettings } from 'app/plugins/PluginSettings/PluginSettingsContext';
import { withUpdatePluginSettingsWrapper } from 'app/plugins/PluginSettings/withUpdatePluginSettingsWrapper';
import { MenuLinkAutocomplete } from './MenuLinkAutocomplete';

/** A link of the menu, or the room that it leads to. */
interface Entry {
  t: string;
  id: number | string;
}

const linkIdOf = ({ t, id }: Entry) => (t === 'room' ? `l${id}` : String(id));

/** The whole of the options is the list of links. */
export default withUpdatePluginSettingsWrapper(() => {
  const { options, setOption } = usePluginSettings();
  const { menuLinks, menuLinksMap } = useAllMenuLinks().data;
  if (menuLinks.length === 0) return null;

  const entries: Entry[] = Array.isArray(options) ? options : [];
  const selectedLinks = entries
    .map((entry) => menuLinksMap[linkIdOf(entry)])
    .filter((link) => link !== undefined);
  // Members may have these in their menus, though this administrator hasn't.
  const others = entries.filter((entry) => !menuLinksMap[linkIdOf(entry)]);
  return (
    <MenuLinkAutocomplete
      links={menuLinks}
      selectedLinks={selectedLinks}
      onChange={(links) =>
        setOption({ value: [...links.map(({ id }) => ({ t: 'link', id: String(id) })), ...others] })
      }
    />
  );
});
