import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createSaveQueue } from './createSaveQueue';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** A server that takes a second for each save; `answers` says which of them fail. */
function open(answers: (Error | undefined)[] = []) {
  const arrived: string[] = [];
  const device: { text?: string } = {};
  /** What was not saved yet whenever a save had been answered. */
  const unsaved: (string | undefined)[] = [];
  let running = 0;
  const queue = createSaveQueue<string>({
    send: async (text) => {
      running += 1;
      expect(running).toBe(1);
      await new Promise((answer) => setTimeout(answer, 1000));
      running -= 1;
      const failure = answers.shift();
      if (failure) throw failure;
      arrived.push(text);
    },
    onSaved: () => unsaved.push(queue.getUnsaved()),
    keep: (text) => {
      device.text = text;
    },
    isRefusal: ({ message }) => message === 'no',
  });
  return { queue, arrived, device, unsaved };
}

test('what is typed while a save runs follows it, once', async () => {
  const { queue, arrived, device, unsaved } = open();
  queue.save('O', 0);
  await vi.advanceTimersByTimeAsync(500);
  for (const text of ['On', 'On m', 'On my']) queue.save(text, 0);
  expect(device.text).toBe('On my');
  await vi.advanceTimersByTimeAsync(10_000);
  expect(arrived).toEqual(['O', 'On my']);
  expect(unsaved).toEqual(['On my', undefined]);
  expect(device.text).toBeUndefined();
});

test('what failed stays on the device and is tried again, also when nothing more is typed', async () => {
  const { queue, arrived, device } = open([new Error('offline'), new Error('offline')]);
  queue.save('On my way', 0);
  await vi.advanceTimersByTimeAsync(1100);
  expect(queue.getStatus()).toMatchObject({ error: new Error('offline'), hasUnsaved: true });
  expect(device.text).toBe('On my way');
  await vi.advanceTimersByTimeAsync(60_000);
  expect(arrived).toEqual(['On my way']);
  expect(queue.getStatus()).toMatchObject({ error: undefined, hasUnsaved: false });
});

test('a text that the server refuses is not tried for ever', async () => {
  const { queue, arrived } = open([new Error('no'), new Error('no'), new Error('no')]);
  queue.save('Too long', 0);
  await vi.advanceTimersByTimeAsync(600_000);
  expect(queue.getStatus()).toMatchObject({ isRefused: true, hasUnsaved: true });
  queue.save('Short', 0);
  await vi.advanceTimersByTimeAsync(1100);
  expect(arrived).toEqual(['Short']);
});

test('nothing is saved while the post is published, nor after it was', async () => {
  const { queue, arrived, device } = open();
  queue.save('Draft', 0);
  await vi.advanceTimersByTimeAsync(100);
  queue.save('Final', 0);
  await vi.advanceTimersByTimeAsync(100);
  const ended = queue.hold();
  await vi.advanceTimersByTimeAsync(5000);
  await ended;
  expect(arrived).toEqual(['Draft']);
  queue.release();
  await vi.advanceTimersByTimeAsync(1100);
  expect(arrived).toEqual(['Draft', 'Final']);
  queue.save('Later', 3000);
  void queue.drop();
  await vi.advanceTimersByTimeAsync(5000);
  expect(arrived).toEqual(['Draft', 'Final']);
  expect(device.text).toBeUndefined();
});

test('a flush ends when the newest text has arrived, or says why it has not', async () => {
  const { queue, arrived } = open([undefined, undefined, new Error('offline')]);
  queue.save('One', 3000);
  const first = queue.flush();
  queue.save('Two', 3000);
  await vi.advanceTimersByTimeAsync(2100);
  await first;
  expect(arrived).toEqual(['One', 'Two']);
  queue.save('Three', 3000);
  const second = expect(queue.flush()).rejects.toThrow('offline');
  await vi.advanceTimersByTimeAsync(1100);
  await second;
});

test('what the server has is not sent to it again, however often it is handed in', async () => {
  const { queue, arrived, device } = open();
  for (let times = 0; times < 3; times += 1) {
    queue.save('On my way', 0);
    await vi.advanceTimersByTimeAsync(5000);
  }
  expect(arrived).toEqual(['On my way']);
  expect(device.text).toBeUndefined();
});
