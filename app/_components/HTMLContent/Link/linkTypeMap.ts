import { bareRecord } from 'app/_helpers/bareRecord';
import type { ComponentType } from 'react';
import type { InternalLinkProps } from './InternalLink';
import { PostLink } from './PostLink';
import { RoomLink } from './RoomLink';

export interface TypedLinkProps extends InternalLinkProps {
  id: string;
}

/** From the first element of an in-app path to the link that knows the title of what it leads to. */
export const linkTypeMap: Partial<Record<string, ComponentType<TypedLinkProps>>> = bareRecord({
  loops: RoomLink,
  rooms: RoomLink,
  posts: PostLink,
});
