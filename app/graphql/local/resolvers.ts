import type { LocalState } from '@apollo/client/local-state';

/** Answers to the fields that documents mark with `@client`. */
export const resolvers: LocalState.Resolvers = {};
