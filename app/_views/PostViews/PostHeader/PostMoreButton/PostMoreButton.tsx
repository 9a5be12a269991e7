/*
 * Puts together the menu of a post from ready-made items. The archived state, the right to edit
 * and the admin level decide which items are listed, with those for readers before those for
 * editors.
 */
import { AdminLevel } from '__generated__/globalTypes';
import { MoreButton } from 'app/_components/Buttons';
import type { SavedPost } from 'app/_components/Post/PostContext/types';
import { usePostActionHookMenuItems } from 'app/_views/PostViews/postActionHooks';
import { useIsAllowedToEdit } from 'app/_views/PostViews/useIsAllowedToEdit';
import { useUser } from 'app/graphql/hooks/user/query/useUser';

/** The menu of a post. With `isFloating`, it leaves out sharing, which has its own button there. */
export function PostMoreButton({ post, isFloating = false }: { post: SavedPost; isFloating?: boolean }) {
  const items = usePostActionHookMenuItems({ post });
  const isAllowedToEdit = useIsAllowedToEdit();
  const adminLevel = useUser().data?.adminLevel;
  // While the user is still loading, the level is undefined, so the item for featuring is left out
  // until it is known.
  const canFeature = adminLevel === AdminLevel.app || adminLevel === AdminLevel.super;

  // These items are added only for members who may edit. Being allowed to feature a post isn't
  // enough by itself, since that item is part of this list.
  const forEditors = post.archived
    ? [items.archivePostItem, items.deletePostItem]
    : [
        items.clonePostItem,
        items.archivePostItem,
        ...(canFeature ? [items.featurePostItem] : []),
        items.deletePostItem,
        items.toggleEnableCommentsItem,
      ];
  const forReaders = [
    ...(isFloating ? [] : [items.sharePostItem]),
    items.bookmarkPostItem,
    items.createPrivateMessageItem,
  ];
  // An archived post has no items for readers. An editor then gets two items and a reader none.
  const shown = [...(post.archived ? [] : forReaders), ...(isAllowedToEdit ? forEditors : [])];
  // With an empty list there is no button at all, rather than one that opens an empty menu.
  return shown.length > 0 && <MoreButton items={shown} />;
}
