/*
 * Renders one notification as a list row: the shared post layout on top, and below it a footer fed
 * with the notification's type and reason. The route decides whether the row is selected, and a
 * click leads either to the chat room or to the post within the notifications pages. Only the chat
 * path touches the shared local read state.
 */
import { NotificationKind } from '__generated__/globalTypes';
import type { NotificationListFieldsFragment } from '__generated__/operations';
import { UserAvatar } from 'app/_components/elements';
import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import { Cover, CoverType } from 'app/_views/ListViews/ListItems/Base';
import { PostBase } from 'app/_views/ListViews/ListItems/Base/PostBase';
import { getPlaceLabel } from 'app/_views/ListViews/ListItems/Post/getPlaceLabel';
import { useLocalReadPostContext } from 'app/navigation/LocalReadPostContext';
import { useRouteParams } from 'app/navigation/routeParams';
import { ListItem } from 'app/navigation/SplitPane';
import { memo } from 'react';
import { useNavigate } from 'react-router';
import { FooterSection } from './FooterSection';

/** A notification about a post or a chat, with the reason why the member receives it. */
export const NotificationItem = memo((notification: NotificationListFieldsFragment) => {
  const { id, title, room, folder, user, type, thumbnailUrl, reason, read } = notification;
  const { addReadPostId } = useLocalReadPostContext();
  // On routes without a post id this compares NaN with the id, which is never equal, so the row
  // stays unselected.
  const selected = Number(useRouteParams().postId) === id;
  const navigate = useNavigate();
  const open = () => {
    // A chat notification without a room also takes the post route, because the chat path needs a
    // room id.
    if (!room || type !== NotificationKind.chat) {
      void navigate(pathTo(routes.notificationsPost, { postId: id }));
      return;
    }
    // Records the id as read locally before leaving for the chat.
    addReadPostId(id);
    void navigate(pathTo(routes.chatRoom, { roomId: room.id }));
  };
  return (
    <ListItem clickable selected={selected} onClick={open}>
      <PostBase
        cover={<Cover coverUrl={thumbnailUrl} type={CoverType.discussion} selected={selected} />}
        sectionLabel={getPlaceLabel(room?.name, folder?.name)}
        title={title ?? ''}
        userAvatar={<UserAvatar user={user} size={25} />}
        displayName={user.displayName}
        {...{ read, selected }}
      />
      <FooterSection type={type} reason={reason} />
    </ListItem>
  );
});
