import type { LocalState } from '@apollo/client/local-state';

/** Answers to fields marked with `@client`. There are none, so the client does without the code that would run them. */
export const resolvers: LocalState.Resolvers = {};
