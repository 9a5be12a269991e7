import { Glyph } from 'app/_components/Icon/Glyph';
import { useNamedIcon } from 'app/_components/Icon/useNamedIcon';

/** An icon by the name that the server uses. Reserves its space while the icons load. */
export function NamedIcon({ name }: { name: string }) {
  const icon = useNamedIcon(name);
  return icon ? <Glyph icon={icon} /> : <span />;
}
