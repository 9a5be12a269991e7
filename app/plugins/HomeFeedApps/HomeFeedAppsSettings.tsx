import { byEntry, type Merge } from 'app/_helpers/mergeVersions';
import { useAllMenuLinks } from 'app/graphql/hooks/menu';
import { usePluginSettings } from 'app/plugins/PluginSettings/PluginSettingsContext';
import { withUpdatePluginSettingsWrapper } from 'app/plugins/PluginSettings/withUpdatePluginSettingsWrapper';
import { MenuLinkAutocomplete } from './MenuLinkAutocomplete';

/** A menu link, or the room that it opens. */
interface Entry {
  t: string;
  id: number | string;
}

const linkIdOf = ({ t, id }: Entry) => (t === 'room' ? `l${id}` : String(id));

const listOf = (options: unknown): Entry[] => (Array.isArray(options) ? options : []);

const mergeEntries = byEntry({ getKey: linkIdOf });

const mergeOptions: Merge<unknown> = ({ base, edited, now }) =>
  mergeEntries({ base: listOf(base), edited: listOf(edited), now: listOf(now) });

/** The plug-in's options are the list of links itself. */
export default withUpdatePluginSettingsWrapper(() => {
  const { options, setOption } = usePluginSettings();
  const { menuLinks, menuLinksMap } = useAllMenuLinks().data;
  if (menuLinks.length === 0) return null;

  const entries = listOf(options);
  const selectedLinks = entries
    .map((entry) => menuLinksMap[linkIdOf(entry)])
    .filter((link) => link !== undefined);
  // Links that other members have in their menus, but this administrator doesn't.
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
}, mergeOptions);
