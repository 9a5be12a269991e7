/*
 * Checks when two versions of a text count as a conflict, and that a sent change isn't mistaken
 * for somebody else's. Each case passes the version before editing and the server's version, built
 * by one helper.
 */
import { expect, test } from 'vitest';
import { rebaseValues } from './rebaseValues';
import { copySent, isChangedByBoth } from './sharedTexts';

const post = (text: string, draft = false) => ({
  id: 1,
  draft,
  content: { form: { body: { value: text } } },
});

test.for([
  {
    edited: 'Tea',
    before: 'Tea',
    now: 'Coffee',
    isAsked: false,
    why: 'the member has undone their edit',
  },
  { edited: 'Cake', before: 'Tea', now: 'Tea', isAsked: false, why: 'nobody else has changed it' },
  { edited: 'Cake', before: 'Tea', now: 'Cake', isAsked: false, why: 'both have made the same change' },
  { edited: 'Cake', before: 'Tea', now: 'Coffee', isAsked: true, why: 'both have changed it' },
  {
    edited: 'Tea at five',
    before: '',
    now: 'Tea',
    isAsked: true,
    why: 'somebody else has started the text too',
  },
])(
  'conflicting text: the member is asked to choose: $isAsked, since $why',
  ({ edited, before, now, isAsked }) => {
    const content = { form: { body: { value: edited } } };
    expect(isChangedByBoth(content, 'body', post(before), post(now))).toBe(isAsked);
  },
);

// 'Tea at five' shares the start 'Tea a' with the edited text, which also ends with the remaining
// 't five', so it is an earlier state. 'Tea for two at five' shares only 'Tea ', and its remainder
// isn't at the end.
test("the result of a save without a response doesn't count as another version", () => {
  const content = { form: { body: { value: 'Tea and scones at five' } } };
  expect(isChangedByBoth(content, 'body', post(''), post('Tea at five', true))).toBe(false);
  expect(isChangedByBoth(content, 'body', post(''), post('Tea for two at five', true))).toBe(true);
});

// Without copySent, mention 12 would be missing from the base and look like somebody else's
// addition.
test('a mention that is removed while the draft is being saved stays removed', () => {
  const before = { id: 1, content: { mentions: [] } };
  const now = { id: 1, content: { mentions: [{ user_id: 12 }] } };
  const base = copySent(now, before, { mentions: '12' });
  expect(rebaseValues({ mentions: '' }, base, now)).toEqual({ mentions: '' });
});
