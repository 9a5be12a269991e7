import { Card } from './Card';
import { Folders } from './Folders';
import { ItemCover } from './ItemCover';

interface RoomProps {
  /** The id of the room's menu link. */
  id: string;
  name?: string;
  iconName?: string;
  iconUrl?: string;
  href?: string;
}

/** A card with a room and its folders. */
export function Room({ id, name, iconName, iconUrl, href }: RoomProps) {
  // Only room links have such an id. Others, such as the home feed, have no folders.
  const [, roomId] = /^l(\d+)$/.exec(id) ?? [];
  return (
    <Card cover={<ItemCover size={72} iconName={iconName} iconUrl={iconUrl} />} name={name} href={href}>
      {roomId && <Folders roomId={Number(roomId)} />}
    </Card>
  );
}
