/*
 * Turns the fields of a post into a list row: the shared layout with cover, place, title and
 * markers, then a footer that depends on the post's type. Selection comes from the route, the read
 * state from both the server and the local context, and the click handler from useOpenPost. Small
 * parts such as the comment bubble are passed in only when they have something to show.
 */
import type { PostListFieldsFragment } from '__generated__/operations';
import { UserAvatar } from 'app/_components/elements';
import { Cover } from 'app/_views/ListViews/ListItems/Base';
import { CoverType } from 'app/_views/ListViews/ListItems/Base/CoverType';
import { PostBase } from 'app/_views/ListViews/ListItems/Base/PostBase';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useLocalReadPostContext } from 'app/navigation/LocalReadPostContext';
import { useRouteParams } from 'app/navigation/routeParams';
import { ListItem } from 'app/navigation/SplitPane';
import { memo } from 'react';
import { BookmarkFeaturedIcon } from './BookmarkFeaturedIcon';
import { CommentIcon } from './CommentIcon';
import { FooterSection } from './FooterSection/FooterSection';
import { getPlaceLabel } from './getPlaceLabel';
import { Timestamp } from './Timestamp';
import { useOpenPost } from './useOpenPost';

export type ListedPost = PostListFieldsFragment;

/**
 * The fields of the post are separate props, so memo compares them one by one. A nested object
 * such as content renders the row again whenever its identity changes.
 */
interface PostItemProps extends ListedPost {
  clickable?: boolean;
}

/** The row of a post in every list. It is shown as read once the post is open, before the server has confirmed it. */
export const PostItem = memo(({ clickable = true, ...post }: PostItemProps) => {
  const { id, content, room, folder, user, bookmarked, featured, totalComments } = post;
  const openPost = useOpenPost(post);
  // The route parameter is text and the id a number, hence the conversion. Without a parameter the
  // result is NaN, which matches no post.
  const selected = Number(useRouteParams().postId) === id;
  // Only drafts can lack a title.
  const untitled = useTranslate({ id: 'untitled_draft' });
  // Either source is enough. The local context can only add to the read state, so a post that the
  // server reports as read stays read here.
  const read = useLocalReadPostContext().isPostRead(id) || post.read;
  // The cast relies on the keys of CoverType being the same as its values. Any other post type is
  // passed to the cover as undefined.
  const type = post.type in CoverType ? (post.type as CoverType) : undefined;
  return (
    <ListItem clickable={clickable} selected={selected} onClick={openPost}>
      <PostBase
        cover={<Cover coverUrl={content.coverUrl || room?.iconUrl} type={type} selected={selected} />}
        sectionLabel={
          post.isPrivate ? <Translate id="private_post" /> : getPlaceLabel(room?.name, folder?.name)
        }
        title={content.title || untitled}
        bookmarkedFeatureIcon={
          (bookmarked || featured) && <BookmarkFeaturedIcon {...{ bookmarked, featured, selected }} />
        }
        archived={post.archived}
        userAvatar={<UserAvatar user={user} size={25} />}
        displayName={user.displayName}
        timestamp={<Timestamp timestamp={post.lastCommentTimestamp} {...{ selected, read }} />}
        commentIcon={totalComments > 0 && <CommentIcon commentCount={totalComments} />}
        {...{ read, selected }}
      />
      <FooterSection type={post.type} typeSpecificProps={post.typeSpecificProps} />
    </ListItem>
  );
});
