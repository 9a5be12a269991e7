/*
 * Tests the mention and hashtag provider through its hook, with a hand-made post context around
 * it. The dispatch function is a mock, so writes are recorded but never reach the context's state.
 * The lists that the tests read therefore come from what the provider itself remembers and from
 * the saved post.
 */
import { PostContextMode } from 'app/_components/Post/PostContext/types';
import { NO_POST, PostContext } from 'app/_components/Post/PostContext/usePostContextState';
import { getSearchHashtagEntity, getSearchUserEntity } from 'app/graphql/hooks/search/utils';
import type { ReactNode } from 'react';
import { expect, test, vi } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import {
  GlobalMentionAndHashtagContextProvider,
  useGlobalMentionHashtagContext,
} from './GlobalMentionAndHashtagContext';

const ada = getSearchUserEntity({ id: 12, displayName: 'Ada', alias: 'ada' });
const bo = getSearchUserEntity({ id: 7, displayName: 'Bo', alias: 'bo' });
/**
 * Builds a saved post that mentions the given user ids and has the one hashtag "pier".
 */
const post = (...ids: number[]) => ({
  id: 1,
  content: { mentions: ids.map((user_id) => ({ user_id, alias: 'a' })), tags: ['pier'] },
});

async function openPost() {
  const dispatch = vi.fn();
  // The wrapper reads this variable on each render, so show can reassign it and rerender to
  // simulate a new context value.
  let value = { ...NO_POST, mode: PostContextMode.edit, saved: post(12), dispatch };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <PostContext value={value}>
      <GlobalMentionAndHashtagContextProvider>{children}</GlobalMentionAndHashtagContextProvider>
    </PostContext>
  );
  const { result, rerender, act } = await renderHook(useGlobalMentionHashtagContext, { wrapper });
  return {
    lists: () => result.current,
    mentioned: () => result.current.mentions.map(({ id }) => id),
    change: (action: (lists: typeof result.current) => void) => act(() => action(result.current)),
    show: async (next: Partial<typeof value>) => {
      value = { ...value, ...next };
      await rerender();
    },
    // The content updates in the order in which they were dispatched.
    written: () => dispatch.mock.calls.map(([{ contentUpdates }]) => contentUpdates),
  };
}

test('new mentions are added to the saved ones without duplicates', async () => {
  const editor = await openPost();
  await editor.change(({ addMentions, addTags, resetTags }) => {
    addMentions([ada]);
    addMentions([bo, bo]);
    addTags([getSearchHashtagEntity({ tag: 'boats' })]);
    resetTags([]);
  });
  expect(editor.mentioned()).toEqual(['user-12', 'user-7']);
  // Ada is already in the saved post, so adding her writes nothing. Bo is passed twice but written
  // once, which leaves one update for the mentions.
  expect(editor.written()).toEqual([{ mentions: '12,7' }, { tags: 'pier,boats' }, { tags: [] }]);
});

test("a save's response doesn't restore a member who was removed since", async () => {
  const editor = await openPost();
  await editor.change(({ addMentions }) => addMentions([bo]));
  await editor.change(({ resetMentions }) => resetMentions([]));
  await editor.show({ saved: post(12, 7, 5) });
  // Both 12 and 7 were removed before the response arrived, so they stay out. Member 5 is new in
  // the response and is taken over.
  expect(editor.mentioned()).toEqual(['user-5']);
});

test('discarding an edit also discards its mentions', async () => {
  const editor = await openPost();
  await editor.change(({ addMentions }) => addMentions([bo]));
  await editor.show({ mode: PostContextMode.view });
  expect(editor.mentioned()).toEqual(['user-12']);
  await editor.show({ mode: PostContextMode.edit });
  await editor.change(({ resetMentions }) => resetMentions([]));
  // An emptied list has to be written as an empty string, so that the update still carries the
  // removal.
  expect(editor.written().at(-1)).toEqual({ mentions: '' });
});
