import { escape } from 'es-toolkit';

/** The mark around a picked suggestion, which the editor deletes as one. */
export const suggestedSpan = (content: string) =>
  `<span class="fr-deletable fr-tribute">${content}</span>&nbsp;`;

/** Mentions and hashtags stand among line breaks and tabs, as readers of stored texts expect them. */
export const suggestedWord = (word: string) =>
  suggestedSpan(`\n${'\t'.repeat(12)}${escape(word)}\n${'\t'.repeat(11)}`);

export const suggestedCode = (code: string) =>
  `<pre class="fr-deletable fr-tribute"><code>${escape(code || ' ')}</code></pre>`;
