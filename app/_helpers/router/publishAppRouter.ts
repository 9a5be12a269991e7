import { getParameterByName } from 'app/_helpers/getParameterByName';
import { zelto } from 'app/_helpers/zelto';
import { appRouter } from './appRouter';

/** Lets older code and outside scripts move about in the app. */
export function publishAppRouter() {
  zelto().appRouter = {
    ...zelto().appRouter,
    navigate: (url, { trigger = false } = {}) => {
      if (trigger) void appRouter.current?.navigate(url);
      // Changes only what the address bar says.
      else window.history.replaceState(window.history.state, '', url);
    },
    getParameterByName: (name) => getParameterByName(name, appRouter.current?.state.location.search),
  };
}
