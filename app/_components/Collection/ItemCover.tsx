import { Icon } from 'app/_components/Icon';
import { useNamedIcon } from 'app/_components/Icon/useNamedIcon';
import { Cover, CoverType } from 'app/_views/ListViews/ListItems/Base';

interface ItemCoverProps {
  iconName?: string;
  iconUrl?: string;
  /** The width and height of the image in pixels. */
  size: number;
}

/** The icon of a menu link, or its image. */
export function ItemCover({ iconName, iconUrl, size }: ItemCoverProps) {
  const icon = useNamedIcon(iconName);
  // Undefined means that the icon is still loading, so the image isn't shown in the meantime.
  if (icon || icon === undefined) return <Icon icon={icon} />;
  return <Cover type={CoverType.room} coverUrl={iconUrl} size={size} />;
}
