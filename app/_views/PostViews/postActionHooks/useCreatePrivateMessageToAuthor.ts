/*
 * Opens the composer on a private message to the author of a post, or to a member when there is no
 * post. The body refers back to the post or room by link, and the title is derived from the post's
 * title.
 */
import { AddPostType } from 'app/_components/Post/AddPostType';
import type { SavedPost } from 'app/_components/Post/PostContext/types';
import { getMainDomain } from 'app/_helpers/auth';
import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import { toInteger } from 'app/_helpers/toInteger';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import { useRouteParams } from 'app/navigation/routeParams';
import { useOpenComposer } from 'app/navigation/useOpenComposer';
import type { SyntheticEvent } from 'react';

/** A post, or a member to write to about the current room. */
type Addressed = Pick<SavedPost, 'content' | 'user'> & { id?: number };

export function useCreatePrivateMessageToAuthor({ post }: { post: Addressed }) {
  const openComposer = useOpenComposer();
  const { translate } = useTranslation();
  const roomId = toInteger(useRouteParams().roomId);

  const createPrivateMessage = (event: SyntheticEvent) => {
    const { id, user, content } = post;
    // The post's own link wins over the room's: id 12 in room 5 links to post 12, and no id in
    // room 5 links to room 5. With neither, subject is falsy and the body stays empty.
    const subject = id ? pathTo(routes.post, { postId: id }) : roomId && pathTo(routes.room, { roomId });
    const value = subject ? translate('in_response_to', { value: `${getMainDomain()}${subject}` }) : '';
    // Without a user, the recipients stay undefined. Without a title, the subject line is just
    // "RE: ".
    const preFilledPost = {
      privatePostRecipients: user && [
        { id: user.id, displayName: user.displayName, avatarSrc: user.avatarSrc },
      ],
      content: { title: `RE: ${content?.title ?? ''}`, form: { body: { name: 'body', value } } },
    };
    openComposer({ type: AddPostType.Private, preFilledPost }, event);
  };
  return { createPrivateMessage };
}
