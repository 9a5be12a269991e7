import { ShowMoreList } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import type { ComponentProps } from 'react';
import { User } from './rows';

const NOBODY: ComponentProps<typeof User>[] = [];

/** Members with their number of visits, ten at a time. */
export function Users({ users = NOBODY }: { users?: ComponentProps<typeof User>[] }) {
  return (
    <ShowMoreList data={users} chunkSize={10}>
      {({ items }) => items.map((user) => <User key={user.id} {...user} />)}
    </ShowMoreList>
  );
}
