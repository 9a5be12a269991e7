import { bareRecord } from 'app/_helpers/bareRecord';
import type { ComponentType } from 'react';
import type { InternalLinkProps } from './InternalLink';
import { PostLink } from './PostLink';
import { RoomLink } from './RoomLink';

export interface TypedLinkProps extends InternalLinkProps {
  id: string;
}

/** Links that show the title of their target, by the first segment of the path. */
export const linkTypeMap: Partial<Record<string, ComponentType<TypedLinkProps>>> = bareRecord({
  loops: RoomLink,
  rooms: RoomLink,
  posts: PostLink,
});
