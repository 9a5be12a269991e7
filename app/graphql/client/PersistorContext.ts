import type { Persistor } from 'app/graphql/client/persistor';
import { createContext, useContext } from 'react';

/** The keeper of the cache over reloads; null outside the application. */
export const PersistorProvider = createContext<Persistor | null>(null);

export const usePersistor = () => useContext(PersistorProvider);
