import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildSchema } from 'graphql';

const DOMAINS = join(import.meta.dirname, 'domains');

/** Reads the API between client and platform, which has one `schema.graphql` for each domain. */
export function readSchema() {
  const files = readdirSync(DOMAINS)
    .map((domain) => join(DOMAINS, domain, 'schema.graphql'))
    .filter((file) => existsSync(file));
  return buildSchema(files.map((file) => readFileSync(file, 'utf8')).join('\n'));
}
