import { createContext, useContext } from 'react';

type RouteParams = Partial<Record<'collectionName' | 'postId' | 'roomId' | 'userId', string>>;

export const RouteParamsContext = createContext<RouteParams>({});

/** What the address says at the parameters of the page's route, as text. */
export const useRouteParams = () => useContext(RouteParamsContext);
