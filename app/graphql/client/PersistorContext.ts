import type { Persistor } from 'app/graphql/client/persistor';
import { createContext, useContext } from 'react';

/** Saves the cache across reloads. Null outside the application. */
export const PersistorProvider = createContext<Persistor | null>(null);

export const usePersistor = () => useContext(PersistorProvider);
