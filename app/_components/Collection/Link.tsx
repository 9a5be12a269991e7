/*
 * Composes a card from a 72 pixel cover and a title, without content below.
 */
import { Card } from './Card';
import { ItemCover } from './ItemCover';

interface LinkProps {
  name?: string;
  iconUrl?: string;
  href?: string;
}

/** A card with only a link. */
export function Link({ name, iconUrl, href }: LinkProps) {
  return <Card cover={<ItemCover size={72} iconUrl={iconUrl} />} name={name} href={href} />;
}
