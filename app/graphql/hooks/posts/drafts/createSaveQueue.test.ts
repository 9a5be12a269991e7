/*
 * Tests the save queue against a simulated server with a fake clock. Each test types texts at
 * chosen moments, moves the clock on and then checks what reached the server and what is still
 * stored on the device.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createSaveQueue } from './createSaveQueue';

// With fake timers, ten minutes of retries pass at once.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** Simulates a server that takes a second for each save. `answers` contains the errors of saves that fail. */
function open(answers: (Error | undefined)[] = []) {
  const arrived: string[] = [];
  const device: { text?: string } = {};
  /** What was still unsaved after each response. */
  const unsaved: (string | undefined)[] = [];
  // Counts the saves in flight. It would reach 2 if the queue sent a text before the previous
  // response.
  let running = 0;
  const queue = createSaveQueue<string>({
    send: async (text) => {
      running += 1;
      expect(running).toBe(1);
      await new Promise((answer) => setTimeout(answer, 1000));
      running -= 1;
      // Each save takes one answer from the front. An undefined entry or an empty list means
      // success.
      const failure = answers.shift();
      if (failure) throw failure;
      arrived.push(text);
    },
    onSaved: () => unsaved.push(queue.getUnsaved()),
    store: (text) => {
      device.text = text;
    },
    // Only the message "no" counts as a rejection. Other errors, such as "offline", are retried
    // without a limit.
    isRejection: ({ message }) => message === 'no',
  });
  return { queue, arrived, device, unsaved };
}

test('text typed during a save is sent once, after it', async () => {
  const { queue, arrived, device, unsaved } = open();
  queue.save('O', 0);
  // The async variant also lets promise callbacks run between timers, which the queue's chained
  // saves need.
  await vi.advanceTimersByTimeAsync(500);
  for (const text of ['On', 'On m', 'On my']) queue.save(text, 0);
  expect(device.text).toBe('On my');
  await vi.advanceTimersByTimeAsync(10_000);
  expect(arrived).toEqual(['O', 'On my']);
  // When "O" is answered at 1000 ms, "On my" is still waiting. After the second response nothing
  // is left.
  expect(unsaved).toEqual(['On my', undefined]);
  expect(device.text).toBeUndefined();
});

test('a failed save stays on the device and is retried, even without further input', async () => {
  const { queue, arrived, device } = open([new Error('offline'), new Error('offline')]);
  queue.save('On my way', 0);
  await vi.advanceTimersByTimeAsync(1100);
  expect(queue.getStatus()).toMatchObject({ error: new Error('offline'), hasUnsaved: true });
  expect(device.text).toBe('On my way');
  // The first attempt fails at 1 s. The retry after 4 s fails at 6 s, and the next one, 8 s later,
  // succeeds at 15 s.
  await vi.advanceTimersByTimeAsync(60_000);
  expect(arrived).toEqual(['On my way']);
  expect(queue.getStatus()).toMatchObject({ error: undefined, hasUnsaved: false });
});

test("a rejected text isn't retried endlessly", async () => {
  const { queue, arrived } = open([new Error('no'), new Error('no'), new Error('no')]);
  queue.save('Too long', 0);
  // The third rejection comes after about 15 s and ends the retries, though the text stays
  // unsaved. New text resets the count.
  await vi.advanceTimersByTimeAsync(600_000);
  expect(queue.getStatus()).toMatchObject({ isRejected: true, hasUnsaved: true });
  queue.save('Short', 0);
  await vi.advanceTimersByTimeAsync(1100);
  expect(arrived).toEqual(['Short']);
});

test('a paused queue saves nothing until it resumes, and a discarded text is never saved', async () => {
  const { queue, arrived, device } = open();
  queue.save('Draft', 0);
  await vi.advanceTimersByTimeAsync(100);
  queue.save('Final', 0);
  await vi.advanceTimersByTimeAsync(100);
  // Pausing doesn't cancel "Draft", which is in flight. "Final" is already lined up behind it but
  // has to wait for resume.
  const ended = queue.pause();
  await vi.advanceTimersByTimeAsync(5000);
  await ended;
  expect(arrived).toEqual(['Draft']);
  queue.resume();
  await vi.advanceTimersByTimeAsync(1100);
  expect(arrived).toEqual(['Draft', 'Final']);
  queue.save('Later', 3000);
  // Dropping the text within its delay of 3 s also clears the timer, so nothing is sent.
  void queue.drop();
  await vi.advanceTimersByTimeAsync(5000);
  expect(arrived).toEqual(['Draft', 'Final']);
  expect(device.text).toBeUndefined();
});

test('a flush resolves when the latest text was saved, or rejects with the reason', async () => {
  const { queue, arrived } = open([undefined, undefined, new Error('offline')]);
  queue.save('One', 3000);
  const first = queue.flush();
  await vi.advanceTimersByTimeAsync(500);
  queue.save('Two', 3000);
  // "One" ends at 1000 ms. The flush then sends "Two" without waiting for its delay and ends at
  // 2000 ms.
  await vi.advanceTimersByTimeAsync(2100);
  await first;
  expect(arrived).toEqual(['One', 'Two']);
  queue.save('Three', 3000);
  // The expectation is attached before the clock moves, so the rejection is handled when it
  // occurs.
  const second = expect(queue.flush()).rejects.toThrow('offline');
  await vi.advanceTimersByTimeAsync(1100);
  await second;
});

test("a text that the server already has isn't sent again", async () => {
  const { queue, arrived, device } = open();
  for (let times = 0; times < 3; times += 1) {
    queue.save('On my way', 0);
    await vi.advanceTimersByTimeAsync(5000);
  }
  // The second and third save match the last saved text, so they return before storing or sending
  // anything.
  expect(arrived).toEqual(['On my way']);
  expect(device.text).toBeUndefined();
});
