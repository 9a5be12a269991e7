import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildSchema } from 'graphql';

const DOMAINS = join(import.meta.dirname, 'domains');

/** The contract between client and platform: one `schema.graphql` for each domain, read as one. */
export function readSchema() {
  const files = readdirSync(DOMAINS)
    .map((domain) => join(DOMAINS, domain, 'schema.graphql'))
    .filter((file) => existsSync(file));
  return buildSchema(files.map((file) => readFileSync(file, 'utf8')).join('\n'));
}
