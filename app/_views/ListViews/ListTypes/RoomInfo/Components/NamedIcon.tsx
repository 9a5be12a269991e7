import { Glyph } from 'app/_components/Icon/Glyph';
import { useNamedIcon } from 'app/_components/Icon/useNamedIcon';

/** The icon that the platform names; its place is kept while the icons load. */
export function NamedIcon({ name }: { name: string }) {
  const icon = useNamedIcon(name);
  return icon ? <Glyph icon={icon} /> : <span />;
}
