/*
 * Feeds checkedRequest real Response objects through a mocked `fetch`. In the table, a string as
 * the outcome means a rejection with that message; anything else is the resolved body.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { translator } from './phrase';
import { checkedRequest } from './request';

afterEach(() => vi.restoreAllMocks());

// A 204 needs null here, since the Response constructor refuses any body for that status.
test.each([
  [200, '{"form":{"form_id":5}}', { form: { form_id: 5 } }],
  [204, null, undefined],
  [200, '', undefined],
  [200, '{"errors":[]}', { errors: [] }],
  [200, '{"errors":[{"message":"The name is taken."}]}', 'The name is taken.'],
  [200, '{"error":"No","file_error":"Too big"}', 'Too big'],
  [403, '{"error":"Only administrators can change forms."}', 'Only administrators can change forms.'],
  [500, '<h1>Oh no</h1>', 'encountered_error'],
  [429, '', 'requests_throttled'],
])('checkedRequest turns a response with status %i and body %j into %j', async (status, body, outcome) => {
  // Phrases become their own ids; without a translator, `phrase` would return an empty text.
  translator.current = (id) => id;
  vi.spyOn(window, 'fetch').mockResolvedValue(new Response(body, { status }));
  const answer = checkedRequest('/forms/5.json', { method: 'PUT' });
  if (typeof outcome === 'string') await expect(answer).rejects.toThrow(outcome);
  else expect(await answer).toEqual(outcome);
});
