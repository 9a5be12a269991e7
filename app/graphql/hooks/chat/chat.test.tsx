/*
 * Runs the chat hooks and GraphQL operations for members of an organisation fixture and checks
 * which messages end up in the history, on the screen and in the outbox. Tomas acts through bare
 * operations, while Ines mostly signs in and uses the hooks as a chat screen does. Sending, live
 * events and renders are asynchronous, so the tests of the hooks poll until a state is reached
 * before they compare lists. The grouping test calls groupMessages directly, without any member.
 */
import { CREATE_CHAT_ROOM } from 'app/graphql/hooks/rooms/mutations/useCreateChatRoom';
import { LEAVE_ROOM } from 'app/graphql/hooks/rooms/mutations/useLeaveRoom';
import { GET_USER } from 'app/graphql/hooks/user/query/useUser';
import { type Colleague, type Organisation, test } from 'app/testing/organisation';
import { expect, vi } from 'vitest';
import { GET_CHAT_MESSAGES } from './gql/getChatMessages';
import { SEND_CHAT_MESSAGE } from './gql/sendChatMessage';
import { useSendChatAttachment, useSendChatMessage } from './mutations';
import { useChatMessages } from './query/useChatMessages';
import { groupMessages } from './query/useGroupedChatMessages';
import { useChatMessageSentSubscription } from './subscriptions';
import type { ChatMessage } from './types';
import { useOutbox } from './useOutboxes';

/** Starts a chat between Ines and Tomas. */
async function startChat({ run }: Colleague) {
  const { createChatRoom } = await run(CREATE_CHAT_ROOM, {
    input: { isDM: false, name: 'Lunch', userIds: [1] },
  });
  return createChatRoom.id;
}

/**
 * Bypasses the outbox, so calls can run in parallel. Each has a new uuid and therefore counts as a
 * separate message.
 */
const say = ({ run }: Colleague, roomId: number, content: string) =>
  run(SEND_CHAT_MESSAGE, { input: { roomId, content, uuid: crypto.randomUUID() } });

/** Opens the chat as Ines. */
async function openChat({ signIn }: Organisation, roomId: number) {
  // useSendChatMessage drops a text while the user is unknown, so the user is loaded before a test
  // can send.
  const ines = await signIn('ines');
  // As the app shell does.
  await ines.client.query({ query: GET_USER });
  const chat = await ines.use(() => useChat(roomId));
  await vi.waitFor(() => expect(chat.current.loading).toBe(false));
  return chat;
}

/**
 * Joins the hooks of one room. The history, the live events and the outbox must share the room id,
 * since texts shows the cached history followed by what is still unsent.
 */
function useChat(roomId: number) {
  const { data, ...history } = useChatMessages({ roomId }, { fetchPolicy: 'cache-first' });
  useChatMessageSentSubscription({ roomId });
  const { sendChatMessage } = useSendChatMessage({ roomId });
  return {
    ...history,
    texts: data.map(({ content }) => content),
    sendChatMessage,
    outbox: useOutbox(roomId),
  };
}

test('messages of both members appear once and in the same order everywhere', async ({ organisation }) => {
  const tomas = await organisation.colleague('tomas');
  const roomId = await startChat(tomas);
  // Sent in parallel, so the server may store them in another order than their numbers. The order
  // is therefore compared with the server's list further down.
  await Promise.all(Array.from({ length: 60 }, (_, number) => say(tomas, roomId, `old ${number}`)));
  const chat = await openChat(organisation, roomId);
  // The first page holds MESSAGE_PAGE_SIZE messages, so 10 of the 60 remain for fetchMore.
  await vi.waitFor(() => expect(chat.current.texts).toHaveLength(50));
  expect(chat.current.initialLoad).toBe(true);

  // Both members send at once: his requests start immediately and overlap, while the outbox
  // delivers hers one after another.
  const sent = [1, 2, 3, 4, 5].map((number) => {
    chat.current.sendChatMessage(`mine ${number}`);
    return say(tomas, roomId, `his ${number}`);
  });
  // Unsent messages are shown too, so this proves only that the text is on screen, not that the
  // server has it. Older messages are then fetched while deliveries may still be running.
  await vi.waitFor(() => expect(chat.current.texts).toContain('mine 5'));
  await Promise.all(sent);
  await chat.current.fetchMore();
  // 60 old messages and 5 new ones of each member. A message that is both in the history and in
  // the outbox counts once, by its uuid.
  await vi.waitFor(() => expect(chat.current.texts).toHaveLength(70));
  // Unsent messages stand at the end whatever their place on the server, so the order is
  // comparable only once the outbox is empty.
  await vi.waitFor(() => expect(chat.current.outbox.getMessages()).toEqual([]));

  // A page of 100 holds all 70 messages, so one request returns the complete order.
  const { getChatMessages } = await tomas.run(GET_CHAT_MESSAGES, { roomId, pageSize: 100 });
  expect(chat.current.texts).toEqual(getChatMessages.messages.map(({ content }) => content));
  expect(chat.current.texts.filter((text) => text.startsWith('mine'))).toEqual(
    [1, 2, 3, 4, 5].map((number) => `mine ${number}`),
  );
  expect(chat.current.hasMore).toBe(false);
});

test('a message whose response is lost arrives once, before the next one', async ({ organisation }) => {
  const tomas = await organisation.colleague('tomas');
  const roomId = await startChat(tomas);
  const chat = await openChat(organisation, roomId);

  // Kept before the spy replaces it, since calling window.fetch inside the mock would call the
  // mock again.
  const send = window.fetch;
  const line = vi.spyOn(window, 'fetch').mockImplementation(async (...request) => {
    const answer = await send(...request);
    // The request has reached the server by now and only its answer is lost. The mock is removed
    // first, so that the history lookup and the next sends get through.
    if (String(request[0]).includes('SendChatMessage')) {
      line.mockRestore();
      throw new TypeError('Failed to fetch');
    }
    return answer;
  });
  chat.current.sendChatMessage('one');
  chat.current.sendChatMessage('two');
  await vi.waitFor(() => expect(chat.current.outbox.getMessages()).toEqual([]));
  const { getChatMessages } = await tomas.run(GET_CHAT_MESSAGES, { roomId });
  // The retry finds the uuid of 'one' in the history and doesn't send it again. Otherwise the list
  // would be 'one', 'one', 'two'.
  expect(getChatMessages.messages.map(({ content }) => content)).toEqual(['one', 'two']);
  expect(chat.current.texts).toEqual(['one', 'two']);
});

test('a message that keeps failing returns to the composer, and the next one is sent', async ({
  organisation,
}) => {
  const tomas = await organisation.colleague('tomas');
  const chat = await openChat(organisation, await startChat(tomas));
  const send = window.fetch;
  const line = vi.spyOn(window, 'fetch').mockImplementation(async (...request) => {
    // Only the mutation carries the text. The history lookups before each retry pass, so the
    // message fails while the server still responds.
    const isTooLong = String(request[1]?.body).includes('too long');
    return isTooLong ? new Response('Content too large', { status: 413 }) : send(...request);
  });
  for (const text of ['too long', 'short']) chat.current.sendChatMessage(text);
  // Three failed sends use up MAX_FAILURES, and the fourth attempt gives up after its lookup. The
  // waits between them need more than the default timeout of a second.
  await vi.waitFor(() => {
    // Retries at once.
    window.dispatchEvent(new Event('online'));
    expect(chat.current.outbox.getText()).toBe('too long');
  }, 5000);
  // Needs no further wait: the outbox returns refused texts only after it has tried all other
  // messages, so 'short' has been delivered.
  expect(chat.current.texts).toEqual(['short']);
  line.mockRestore();
});

test('rejected texts return in order, before what was typed since', async ({ organisation }) => {
  // A chat that she isn't in.
  const chat = await openChat(organisation, 1);
  // Sending empties the composer text, so 'third' has to be kept afterwards. No composer is open
  // here, so the outbox itself puts the joined refused texts before it.
  for (const text of ['first', 'second']) chat.current.sendChatMessage(text);
  chat.current.outbox.keepText('third');
  await vi.waitFor(() => expect(chat.current.outbox.getText()).toBe('firstsecondthird'));
  expect(chat.current.texts).toEqual([]);
});

test('a direct message also reaches a member who has left the conversation', async ({ organisation }) => {
  const ines = await organisation.colleague('ines');
  const tomas = await organisation.colleague('tomas');
  const { createChatRoom } = await tomas.run(CREATE_CHAT_ROOM, {
    input: { isDM: true, name: '', userIds: [1] },
  });
  const roomId = createChatRoom.id;
  await ines.run(LEAVE_ROOM, { roomId });
  await say(tomas, roomId, 'Are you there?');
  // Ines reads the room after leaving it. Messages are ordered from the oldest, so the last one is
  // the newest.
  const { getChatMessages } = await ines.run(GET_CHAT_MESSAGES, { roomId });
  expect(getChatMessages.messages.at(-1)?.content).toBe('Are you there?');
});

/**
 * Has just the fields that grouping reads; the cast covers the rest. Timestamps are in seconds.
 * Each call makes a new object, so groups remembered by their first message don't carry over
 * between checks.
 */
const message = (id: number, userId: number, timestamp: number, content = '') =>
  ({
    id,
    uuid: String(id),
    timestamp,
    content,
    atoms: [] as ChatMessage['atoms'],
    user: { id: userId },
  }) as ChatMessage;

test("a rejected file shows the server's reason", async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  const upload = await ines.use(() => useSendChatAttachment({ roomId: 0 }));
  await upload.current.sendChatAttachment(new File(['high'], 'tides.txt'));
  // The hook never rejects but puts the failure into its state, which is visible only after the
  // next render, hence the poll.
  await expect.poll(() => upload.current.error).toBe('You don’t have access to this room.');
});

test('chat messages of one member are grouped if they follow within five minutes of the first', () => {
  const times = (messages: ChatMessage[]) =>
    groupMessages(messages).map((group) => group.messages.map(({ timestamp }) => timestamp));
  // The interval counts from the first message of a group, not from the previous one: 299 - 0 is
  // below 300, but 300 - 0 isn't, so 300 opens a group, which 599 joins with 299.
  expect(times([0, 120, 299, 300, 599].map((time) => message(time, 1, time)))).toEqual([
    [0, 120, 299],
    [300, 599],
  ]);
  // Only the latest group can grow, so a message of another member in between splits the first
  // member's messages although they are 20 seconds apart.
  expect(times([message(1, 1, 0), message(2, 2, 10), message(3, 1, 20)])).toEqual([[0], [10], [20]]);
  // More than a browser could render at once.
  const flood = '<img src="/pier.png">'.repeat(100);
  // Each message counts 2,100 characters plus 1,000 for each of 100 images, so 102,100. The limit
  // of 10,000 is checked before adding, so one oversized message still gets a group of its own.
  expect(times([message(1, 1, 0, flood), message(2, 1, 10, flood)])).toEqual([[0], [10]]);
});
