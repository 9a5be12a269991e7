/*
 * Fetches a room to show its name as the link text; `InternalLink` shows the path while `loading`
 * is true.
 */
import { useRoom } from 'app/graphql/hooks/rooms';
import { InternalLink } from './InternalLink';
import type { TypedLinkProps } from './linkTypeMap';

export function RoomLink({ id, ...props }: TypedLinkProps) {
  const { loading, data: room } = useRoom({ roomId: Number(id) });
  return <InternalLink {...props} loading={loading} text={room.name} />;
}
