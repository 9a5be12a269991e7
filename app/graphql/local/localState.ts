import type { LocalState } from '@apollo/client/local-state';
import { resolvers } from './resolvers';

async function load() {
  const { LocalState } = await import('@apollo/client/local-state');
  return new LocalState({ resolvers });
}

/** Resolves fields marked with `@client`. Its code loads with the first document that has one. */
export const localState = {
  execute: async (request) => (await load()).execute(request),
  getExportedVariables: async (request) => (await load()).getExportedVariables(request),
} as LocalState;
