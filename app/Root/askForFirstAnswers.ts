import type { ApolloClient } from '@apollo/client';
import { appRouter } from 'app/_helpers/router/appRouter';
import { routes } from 'app/_helpers/router/routes';
import { PluginType } from 'app/graphql/hooks/plugins/pluginType';
import { GET_PLUGINS, type PluginRecord } from 'app/graphql/hooks/plugins/query/usePlugins';
import { GET_POST_LIST, PostListType, postListInput } from 'app/graphql/hooks/posts/query/usePostList';
import { GET_SHOW_HIDE_SETTINGS } from 'app/graphql/hooks/settings/query/useShowHideSetting';
import { GET_USER } from 'app/graphql/hooks/user/query/useUser';
import { GET_USER_CLIENT_SETTING } from 'app/graphql/hooks/user/query/useUserClientSettings';

/** The home feed as it opens, word for word as its list asks for it. */
const HOME_FEED = postListInput({ type: PostListType.home, searchValue: '', showUnread: false });

/** Held, so that the browser still has them when they are drawn. It would complain of preloads that a slow page uses late. */
const shortcutPictures: HTMLImageElement[] = [];

/** The largest pictures above the feed; otherwise they would be asked for only once everything is drawn. */
function fetchShortcutPictures(plugins: readonly PluginRecord[]) {
  for (const { type, typeSpecificProps } of plugins) {
    if (type !== PluginType.HomeFeedApps || !Array.isArray(typeSpecificProps)) continue;
    for (const { iconName, iconUrl } of typeSpecificProps)
      if (!iconName && iconUrl) shortcutPictures.push(Object.assign(new Image(), { src: iconUrl }));
  }
}

/**
 * Asks for what the frame needs, and for the list that most members see first, before anything is drawn that asks for
 * them. Should they fail, the page asks again and tells.
 */
export function askForFirstAnswers(client: ApolloClient) {
  const plugins = client.query({ query: GET_PLUGINS });
  const questions: Promise<unknown>[] = [
    client.query({ query: GET_USER }),
    plugins,
    client.query({ query: GET_SHOW_HIDE_SETTINGS }),
  ];
  const { pathname, search } = appRouter.current?.state.location ?? {};
  if (pathname === routes.home && !search) {
    questions.push(
      client.query({ query: GET_POST_LIST, variables: { input: HOME_FEED } }),
      // Some members start with their notifications.
      client.query({ query: GET_USER_CLIENT_SETTING }),
      plugins.then(({ data }) => fetchShortcutPictures(data?.getPlugins ?? [])),
    );
  }
  for (const question of questions) question.catch(() => undefined);
}
