import { useApolloClient } from '@apollo/client/react';
import { appRouter } from 'app/_helpers/router/appRouter';
import { routes } from 'app/_helpers/router/routes';
import { GET_ALL_MY_UNREAD_NOTIFICATIONS } from 'app/graphql/hooks/notifications/query/useAllMyUnreadNotifications';
import { takeOver } from 'app/graphql/hooks/posts/drafts/keptDrafts';
import { GET_POST_LIST, PostListType, postListInput } from 'app/graphql/hooks/posts/query/usePostList';
import { useShowHideSetting } from 'app/graphql/hooks/settings/query/useShowHideSetting';
import { GET_USER_CLIENT_SETTING } from 'app/graphql/hooks/user/query/useUserClientSettings';
import { useMainPanePlugin } from 'app/plugins/MainPane/useMainPanePlugin';
import { useEffect, useState } from 'react';
import { useRoomsAhead } from './useRoomsAhead';

/** The home feed as it opens, word for word as its list asks for it. */
const HOME_FEED = postListInput({ type: PostListType.home, searchValue: '', showUnread: false });

/**
 * Asks for what the frame needs before it can be drawn, and for the list that most members see first, while the member
 * is still being asked for: one after the other would take three times as long. Answers whether the frame must wait.
 */
export function useFirstAnswers() {
  const client = useApolloClient();
  useEffect(() => {
    // The lists have controls above them while anything is unread; coming later, they would push the rows down.
    client.query({ query: GET_ALL_MY_UNREAD_NOTIFICATIONS }).catch(() => undefined);
  }, [client]);
  useEffect(() => {
    const { pathname, search } = appRouter.current?.state.location ?? {};
    if (pathname !== routes.home || search) return;
    // Should they fail, the page asks again and tells.
    client.query({ query: GET_POST_LIST, variables: { input: HOME_FEED } }).catch(() => undefined);
    // Some members start with their notifications.
    client.query({ query: GET_USER_CLIENT_SETTING }).catch(() => undefined);
  }, [client]);
  useRoomsAhead();
  // An editor that opens looks at once for what a page before this one has left behind.
  const [isTakingOver, setIsTakingOver] = useState(true);
  useEffect(() => {
    const goOn = () => setIsTakingOver(false);
    takeOver().then(goOn, goOn);
  }, []);

  const plugins = useMainPanePlugin();
  const hiddenElements = useShowHideSetting({ name: 'nav-header' });
  return plugins.loading || hiddenElements.loading || isTakingOver;
}
