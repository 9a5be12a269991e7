import type { LocalState } from '@apollo/client/local-state';

/** Resolvers of the fields that documents mark with `@client`. */
export const resolvers: LocalState.Resolvers = {};
