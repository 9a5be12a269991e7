import type { ApolloClient } from '@apollo/client';
import { appRouter } from 'app/_helpers/router/appRouter';
import { routes } from 'app/_helpers/router/routes';
import { PluginType } from 'app/graphql/hooks/plugins/pluginType';
import { GET_PLUGINS, type PluginRecord } from 'app/graphql/hooks/plugins/query/usePlugins';
import { GET_POST_LIST, PostListType, postListInput } from 'app/graphql/hooks/posts/query/usePostList';
import { GET_SHOW_HIDE_SETTINGS } from 'app/graphql/hooks/settings/query/useShowHideSetting';
import { GET_USER } from 'app/graphql/hooks/user/query/useUser';
import { GET_USER_CLIENT_SETTING } from 'app/graphql/hooks/user/query/useUserClientSettings';

/** The variables with which the home feed opens. They must equal those of its list, so that both share one request. */
const HOME_FEED = postListInput({ type: PostListType.home, searchValue: '', showUnread: false });

/** Referenced, so that the browser keeps them until they render. A preload link would cause a warning on slow pages. */
const shortcutPictures: HTMLImageElement[] = [];

/** Loads the largest images above the feed early. Otherwise they would only load after the page has rendered. */
function fetchShortcutPictures(plugins: readonly PluginRecord[]) {
  for (const { type, typeSpecificProps } of plugins) {
    if (type !== PluginType.HomeFeedApps || !Array.isArray(typeSpecificProps)) continue;
    for (const { iconName, iconUrl } of typeSpecificProps)
      if (!iconName && iconUrl) shortcutPictures.push(Object.assign(new Image(), { src: iconUrl }));
  }
}

/**
 * Fetches what the app shell and the home feed need before anything renders. If a request fails, the page sends it
 * again and shows the error.
 */
export function prefetchStartupQueries(client: ApolloClient) {
  const plugins = client.query({ query: GET_PLUGINS });
  const queries: Promise<unknown>[] = [
    client.query({ query: GET_USER }),
    plugins,
    client.query({ query: GET_SHOW_HIDE_SETTINGS }),
  ];
  const { pathname, search } = appRouter.current?.state.location ?? {};
  if (pathname === routes.home && !search) {
    queries.push(
      client.query({ query: GET_POST_LIST, variables: { input: HOME_FEED } }),
      // Some members start with their notifications.
      client.query({ query: GET_USER_CLIENT_SETTING }),
      plugins.then(({ data }) => fetchShortcutPictures(data?.getPlugins ?? [])),
    );
  }
  for (const question of queries) question.catch(() => undefined);
}
