import { escape } from 'es-toolkit';

/** The element around a picked suggestion. The editor deletes it as a whole. */
export const suggestedSpan = (content: string) =>
  `<span class="fr-deletable fr-tribute">${content}</span>&nbsp;`;

/** Stored mentions and hashtags are surrounded by line breaks and tabs, which other clients expect. */
export const suggestedWord = (word: string) =>
  suggestedSpan(`\n${'\t'.repeat(12)}${escape(word)}\n${'\t'.repeat(11)}`);

export const suggestedCode = (code: string) =>
  `<pre class="fr-deletable fr-tribute"><code>${escape(code || ' ')}</code></pre>`;
