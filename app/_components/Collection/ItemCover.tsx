import { Icon } from 'app/_components/Icon';
import { useNamedIcon } from 'app/_components/Icon/useNamedIcon';
import { Cover, CoverType } from 'app/_views/ListViews/ListItems/Base';

interface ItemCoverProps {
  iconName?: string;
  iconUrl?: string;
  /** The picture's edge in pixels. */
  size: number;
}

/** The icon that the menu shows of a link, or else its picture. */
export function ItemCover({ iconName, iconUrl, size }: ItemCoverProps) {
  const icon = useNamedIcon(iconName);
  // It doesn't show another one while the named icon loads.
  if (icon || icon === undefined) return <Icon icon={icon} />;
  return <Cover type={CoverType.room} coverUrl={iconUrl} size={size} />;
}
