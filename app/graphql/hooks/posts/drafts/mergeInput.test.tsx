/*
 * Checks how unsaved input is merged with a newer record from the server. Two tests cover a save
 * without a response, whose content has reached the server and must not be mistaken for someone
 * else's edit. The last one covers choosing between two texts of a comment. Each ends with an
 * empty list of conflicts, since checkForChanges refuses to save otherwise.
 */
import type { SavedPost } from 'app/_components/Post/PostContext/types';
import { TAB } from 'app/_helpers/tab';
import { expect, test } from 'vitest';
import { findInputConflicts, mergeInput, resolveInputConflict } from './mergeInput';
import { listStoredDrafts } from './openDraft';
import type { SavedDraft } from './useDraftServer';

test.for([
  { draft: 'an existing draft', id: 1, base: { title: 'Menu' } },
  { draft: 'a new draft', id: null, base: undefined },
])(
  "after an update of the app, an earlier save of $draft without a response doesn't count as a change by others",
  ({ id, base }) => {
    // The base is bare content here, without a record around it. Reading the draft through
    // listStoredDrafts wraps it, so { title: 'Menu' } becomes { id: 1, content: { title: 'Menu' }
    // }, and a missing base of a new draft becomes null.
    const toInput = (title: string) => ({ kind: 'post', content: { title }, base });
    // Owner and page must match the lookup below, or the draft is filtered out as another member's
    // or another tab's.
    const stored = { key: 'old', owner: 'ines', page: TAB, touched: 0, id };
    localStorage.setItem(
      'kept-draft-old',
      JSON.stringify({ ...stored, input: toInput('Tea at five'), unanswered: toInput('Tea') }),
    );
    const [draft] = listStoredDrafts('ines');
    localStorage.removeItem('kept-draft-old');
    if (!draft) throw new Error('The draft was not found');
    const now = { id: 1, draft: true, content: { title: 'Tea' } } as SavedPost as SavedDraft;
    const merged = mergeInput(draft.input, now, { unanswered: draft.unanswered });
    expect(merged.content).toMatchObject({ title: 'Tea at five' });
    expect(findInputConflicts(merged, now)).toEqual([]);
  },
);

test('an earlier save without a response counts as saved if the server has converted its markup', () => {
  const toPost = (value: string): SavedPost => ({
    id: 1,
    draft: true,
    content: { form: { body: { value } } },
  });
  const toInput = (value: string) =>
    ({ kind: 'post', content: { form: { body: { value } } }, base: toPost('') }) as const;
  // The server's text equals the unanswered one except for the dir attribute and the way
  // characters are escaped. The base is empty, so only the unanswered save can explain this text.
  const now = toPost('<p dir="auto">Caf\u00e9 &#38; tea</p>') as SavedDraft;
  const merged = mergeInput(toInput('<p>Caf&eacute; &amp; tea at five</p>'), now, {
    unanswered: toInput('<p>Caf&eacute; &amp; tea</p>'),
  });
  expect(findInputConflicts(merged, now)).toEqual([]);
});

test.for([
  { isNewer: true, body: 'Milk, bread' },
  { isNewer: false, body: 'Milk, tea' },
])('choosing the text "$body" of a comment keeps the files of both versions', ({ isNewer, body }) => {
  const toFile = (id: number, inline = false) => ({ id, inline }) as never;
  // File 1 is in the base and both versions, 2 is only in the newer one and 3 only in the member's
  // own. File 4 is an inline image that neither text shows, so it is dropped whichever text is
  // chosen.
  const newer = { body: 'Milk, bread', attachments: [toFile(1), toFile(2), toFile(4, true)] };
  const resolved = resolveInputConflict(
    {
      kind: 'comment',
      postId: 1,
      content: { body: 'Milk, tea', attachments: [toFile(1), toFile(3)] },
      base: { body: 'Milk', attachments: [toFile(1)] },
    },
    newer,
    { isNewer },
  );
  expect(resolved.content.body).toBe(body);
  expect(resolved.content.attachments?.map(({ id }) => id).sort()).toEqual([1, 2, 3]);
  expect(findInputConflicts(resolved, { postId: 1, content: newer } as never)).toEqual([]);
});
