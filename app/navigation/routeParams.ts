import type { ParameterOf, Route } from 'app/_helpers/router/addressOf';
import { createContext, useContext } from 'react';

type RouteParams = Partial<Record<ParameterOf<Route>, string>>;

export const RouteParamsContext = createContext<RouteParams>({});

/** What the address says at the parameters of the page's route, as text. */
export const useRouteParams = () => useContext(RouteParamsContext);
