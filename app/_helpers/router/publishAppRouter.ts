import { getParameterByName } from 'app/_helpers/getParameterByName';
import { zelto } from 'app/_helpers/zelto';
import { appRouter } from './appRouter';

/** Publishes navigation functions for legacy code and external scripts. */
export function publishAppRouter() {
  zelto().appRouter = {
    ...zelto().appRouter,
    navigate: (url, { trigger = false } = {}) => {
      if (trigger) void appRouter.current?.navigate(url);
      // Changes only the URL in the address bar.
      else window.history.replaceState(window.history.state, '', url);
    },
    getParameterByName: (name) => getParameterByName(name, appRouter.current?.state.location.search),
  };
}
