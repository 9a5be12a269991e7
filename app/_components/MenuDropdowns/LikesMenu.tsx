/*
 * Fetches likes through a hook that the caller supplies, then maps each member to a row of
 * `DefaultListMenu`. The caller's remaining props, `onClose` among them, are passed on last.
 */
import { faHeart } from '@fortawesome/free-solid-svg-icons/faHeart';
import { DefaultListMenu } from './DefaultListMenu';
import type { MenuProps } from './Menu';

interface LikesMenuProps extends Omit<MenuProps, 'children' | 'id'> {
  /** The id of the post or comment. */
  id: number;
  /**
   * Called on every render, so `data` must be an array even while loading or after an error.
   */
  useLikesHook: (options: { id: number }) => {
    loading: boolean;
    error?: unknown;
    data: readonly { id: number; displayName: string }[];
  };
}

/** The members who like a post or comment. */
export function LikesMenu({ id, useLikesHook, ...menu }: LikesMenuProps) {
  const { loading, error, data } = useLikesHook({ id });
  return (
    <DefaultListMenu
      icon={faHeart}
      headerText="Likes"
      items={data.map((member) => ({ id: member.id, value: member.displayName }))}
      loading={loading}
      error={error}
      {...menu}
    />
  );
}
