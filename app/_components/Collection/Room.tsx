import { Card } from './Card';
import { Folders } from './Folders';
import { ItemCover } from './ItemCover';

interface RoomProps {
  /** Of its link in the menu. */
  id: string;
  name?: string;
  iconName?: string;
  iconUrl?: string;
  href?: string;
}

/** A room with its folders. */
export function Room({ id, name, iconName, iconUrl, href }: RoomProps) {
  // Other links, such as that to the home feed, have no folders.
  const [, roomId] = /^l(\d+)$/.exec(id) ?? [];
  return (
    <Card cover={<ItemCover size={72} iconName={iconName} iconUrl={iconUrl} />} name={name} href={href}>
      {roomId && <Folders roomId={Number(roomId)} />}
    </Card>
  );
}
