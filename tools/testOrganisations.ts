import { spawn } from 'node:child_process';
import { once } from 'node:events';
import type { TestProject } from 'vitest/node';

declare module 'vitest' {
  interface ProvidedContext {
    /** The URL that returns the URL of a new organization. */
    organisations: string;
  }
}

/** Runs the platform in its own process, since the test runner would load some of its packages twice. */
export default async function startOrganisationServer({ provide }: TestProject) {
  const organisationServer = spawn('node', ['--import', 'tsx', 'tools/organisations.ts'], {
    stdio: ['pipe', 'pipe', 'inherit'],
  });
  const [address] = await once(organisationServer.stdout, 'data');
  provide('organisations', String(address).trim());
  return () => {
    organisationServer.stdin.end();
  };
}
