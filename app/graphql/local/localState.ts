import type { LocalState } from '@apollo/client/local-state';
import { resolvers } from './resolvers';

async function load() {
  const { LocalState } = await import('@apollo/client/local-state');
  return new LocalState({ resolvers });
}

/** Answers fields marked with `@client`. The first document that has one brings the code for that. */
export const localState = {
  execute: async (request) => (await load()).execute(request),
  getExportedVariables: async (request) => (await load()).getExportedVariables(request),
} as LocalState;
