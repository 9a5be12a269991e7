/*
 * Gathers the action hooks of a post into one object of menu items. Labels, icons and active flags
 * follow the post's current flags, while the clicks go to the handlers that the hooks return.
 * Archiving, featuring and deleting ask for confirmation first, bookmarks and the comments toggle
 * change at once, and the clone, message and share items lead to the composer.
 */
import { faBookmark as faBookmarkOutline } from '@fortawesome/free-regular-svg-icons/faBookmark';
import { faClone } from '@fortawesome/free-regular-svg-icons/faClone';
import { faStar as faStarOutline } from '@fortawesome/free-regular-svg-icons/faStar';
import { faTrashCan } from '@fortawesome/free-regular-svg-icons/faTrashCan';
import { faBookmark } from '@fortawesome/free-solid-svg-icons/faBookmark';
import { faBoxArchive } from '@fortawesome/free-solid-svg-icons/faBoxArchive';
import { faFeather } from '@fortawesome/free-solid-svg-icons/faFeather';
import { faShare } from '@fortawesome/free-solid-svg-icons/faShare';
import { faStar } from '@fortawesome/free-solid-svg-icons/faStar';
import type { ActionMenuItem } from 'app/_components/MenuDropdowns/ActionMenu';
import type { SavedPost } from 'app/_components/Post/PostContext/types';
import { useClonePost } from './useClonePost';
import { useCreatePrivateMessageToAuthor } from './useCreatePrivateMessageToAuthor';
import { useDeletePost } from './useDeletePost';
import { useEnableCommentsToggle } from './useEnableCommentsToggle';
import { useSharePost } from './useSharePost';
import { useToggleArchivePost } from './useToggleArchivePost';
import { useToggleBookmark } from './useToggleBookmark';
import { useToggleFeaturePost } from './useToggleFeaturePost';

/** All menu items for a post. Each menu selects some of them. Administrators can hide items by their ids. */
export function usePostActionHookMenuItems({ post }: { post: SavedPost }) {
  // Undefined flags count as false, so such a post offers "Bookmark post", "Archive post" and
  // "Feature post", and its comments show as enabled. The defaults only affect the display: the
  // hooks below get the post itself and read its flags on their own.
  const { bookmarked = false, archived = false, featured = false, prohibitComments = false } = post;
  // These hooks all run on each render, whichever items a menu selects, because React needs the
  // same hooks in the same order every time.
  const { toggleBookmark } = useToggleBookmark({ post });
  const { createPrivateMessage } = useCreatePrivateMessageToAuthor({ post });
  const { clonePost } = useClonePost({ post });
  const { openArchivePostModal } = useToggleArchivePost({ post });
  const { openFeaturePostModal } = useToggleFeaturePost({ post });
  const { openDeletePostModal } = useDeletePost({ post });
  const { toggleEnableComments } = useEnableCommentsToggle({ post });
  const { createPrivateMessageWithShareLink } = useSharePost({ post });
  // With satisfies, each entry is checked as an ActionMenuItem while the exact keys stay in the
  // inferred type, so selecting an item that doesn't exist fails to compile. The comments item
  // keeps one label and shows its state through active, the inverse of prohibitComments.
  return {
    bookmarkPostItem: {
      id: 'bookmarkPost',
      label: bookmarked ? 'Un-Bookmark post' : 'Bookmark post',
      icon: bookmarked ? faBookmark : faBookmarkOutline,
      active: bookmarked,
      onClick: toggleBookmark,
    },
    createPrivateMessageItem: {
      id: 'createPrivateMessage',
      label: 'Message author',
      icon: faFeather,
      onClick: createPrivateMessage,
    },
    clonePostItem: { id: 'clonePost', label: 'Clone post', icon: faClone, onClick: clonePost },
    archivePostItem: {
      id: 'archivePost',
      label: archived ? 'Un-Archive post' : 'Archive post',
      icon: faBoxArchive,
      active: archived,
      onClick: openArchivePostModal,
    },
    featurePostItem: {
      id: 'featurePost',
      label: featured ? 'Un-Feature post' : 'Feature post',
      icon: featured ? faStar : faStarOutline,
      active: featured,
      onClick: openFeaturePostModal,
    },
    deletePostItem: {
      id: 'deletePost',
      label: 'Delete post',
      icon: faTrashCan,
      onClick: openDeletePostModal,
    },
    toggleEnableCommentsItem: {
      id: 'toggleEnableComments',
      label: 'Enable comments',
      isToggle: true,
      active: !prohibitComments,
      onClick: toggleEnableComments,
    },
    sharePostItem: {
      id: 'sharePost',
      label: 'Share post',
      icon: faShare,
      onClick: createPrivateMessageWithShareLink,
    },
  } satisfies Record<string, ActionMenuItem>;
}
