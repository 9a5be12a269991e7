/*
 * Stores each member's language and supplies the client's texts in it. The choice is kept as a
 * combined code such as `fr-FR`, which also selects the phrases.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Context, refuse } from '../../context';
import type { Database } from '../../database';
import { phrases } from './phrases';

export const LANGUAGES = [
  { code: 'en', language: 'English', region: 'US' },
  { code: 'fr', language: 'Français', region: 'FR' },
];

const combinedCode = ({ code, region }: (typeof LANGUAGES)[number]) => `${code}-${region}`;

/** The French translations; missing phrases are shown in English. */
const french: Record<string, string> = JSON.parse(
  readFileSync(join(import.meta.dirname, 'translations', 'fr.json'), 'utf8'),
);

export function languageOf(database: Database, memberId?: number) {
  const chosen =
    memberId &&
    database.one<{ code: string }>('SELECT code FROM member_languages WHERE member_id = ?', memberId);
  return chosen ? chosen.code : 'en-US';
}

export function phrasesIn(code: string) {
  // French comes last so that it replaces English phrase by phrase: `{a: 'Yes', b: 'No'}` with
  // `{a: 'Oui'}` gives `{a: 'Oui', b: 'No'}`.
  return code === 'fr-FR' ? { ...phrases, ...french } : phrases;
}

export function setLanguage({ code }: { code: string }, { database, viewer }: Context) {
  // Compares combined codes, so `fr-FR` is accepted and `fr` alone is refused.
  if (!LANGUAGES.some((language) => combinedCode(language) === code))
    refuse('This language isn’t available.');
  database.run('INSERT OR REPLACE INTO member_languages VALUES (?, ?)', viewer.id, code);
  return true;
}
