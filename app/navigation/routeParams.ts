import type { ParameterOf, Route } from 'app/_helpers/router/pathTo';
import { createContext, useContext } from 'react';

type RouteParams = Partial<Record<ParameterOf<Route>, string>>;

export const RouteParamsContext = createContext<RouteParams>({});

/** The parameters of the current route, as text. */
export const useRouteParams = () => useContext(RouteParamsContext);
