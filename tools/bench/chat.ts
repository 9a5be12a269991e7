/*
 * Times reopening a busy chat, sending in it, scrolling it and typing in it. The database is
 * filled first, then one page runs all steps in order, each building on the state left by the
 * last. For opening and sending, a watcher is placed in the page before the input and its promise
 * is read afterwards. Older messages are fetched only after that, so scrolling and typing run
 * against the long list.
 */
import type { Page } from '@playwright/test';
import { median } from 'es-toolkit';
import type { Database } from '../../platform/database';
import type { Measure } from './measurement';
import { TWO_FRAMES, timeFrames, watchForPauses } from './pageTimes';

const MESSAGES = 2000;
const CHAT = 'Night Ferry Crew';
const OTHER_CHAT = 'Birthday Cake';

/** The median or the best run counts, since other load on the machine only slows it down. */
const ROUNDS = 3;

/** Duplicates the chat's messages until there are enough. */
function writeOldMessages(database: Database) {
  const room = database.one<{ id: number; total: number }>(
    'SELECT rooms.id, count(*) AS total FROM rooms JOIN chat_messages ON room_id = rooms.id WHERE name = ?',
    CHAT,
  );
  // Each pass copies every row of the room, so 300 messages would become 600, 1200 and then 2400,
  // which can overshoot the target.
  for (let total = room?.total ?? MESSAGES; total < MESSAGES; total *= 2) {
    database.run(
      `INSERT INTO chat_messages (room_id, member_id, uuid, content, created)
       SELECT room_id, member_id, lower(hex(randomblob(16))), content, created FROM chat_messages WHERE room_id = ?`,
      room?.id ?? 0,
    );
  }
}

/** Measures the time from the next `event` until a message with this text, or any message in this chat, is painted. */
function watchForMessage({ event, chat, text }: { event: string; chat?: string; text?: string }) {
  const painted = new Promise<number>((measured) => {
    let begun = 0;
    // Listens once, so that the repeated keydowns of a held key don't restart the clock.
    document.addEventListener(event, () => (begun = performance.now()), { capture: true, once: true });
    const observer = new MutationObserver(() => {
      const message = [...document.querySelectorAll('.chat-message')].at(-1)?.textContent;
      // Without a text, the heading must match too, or messages left from the previous chat would
      // end the measurement early.
      const isThere = text
        ? message?.endsWith(text)
        : message && document.querySelector('h1')?.textContent === chat;
      if (!begun || !isThere) return;
      observer.disconnect();
      // Runs right after the paint. Work that the page has deferred doesn't keep the member from reading.
      requestAnimationFrame(() =>
        scheduler.postTask(() => measured(performance.now() - begun), { priority: 'user-blocking' }),
      );
    });
    observer.observe(document.body, { childList: true, subtree: true, characterData: true });
  });
  // Kept on `window` instead of returned, since `evaluate` would wait for a returned promise
  // before the input that settles it could be sent.
  Object.assign(window, { painted });
}

const readTime = (page: Page) =>
  page.evaluate(() => (window as unknown as { painted: Promise<number> }).painted);

async function openChat(page: Page, chat: string) {
  await page.evaluate(watchForMessage, { event: 'mousedown', chat });
  await page.getByRole('navigation').getByRole('link', { name: chat }).click();
  const measured = await readTime(page);
  await page.waitForTimeout(1000);
  return measured;
}

async function sendMessage(page: Page, text: string) {
  await page.keyboard.type(text);
  await page.waitForTimeout(300);
  // Must come after the typing, whose first keydown would otherwise start the clock.
  await page.evaluate(watchForMessage, { event: 'keydown', text });
  // Holds the key down, since a finger stays on it longer than the message takes.
  await page.keyboard.down('Enter');
  const measured = await readTime(page);
  await page.keyboard.up('Enter');
  return measured;
}

/** What a member waits for in a chat with two thousand messages. */
export const chat: Measure = async ({ database, openPage }) => {
  writeOldMessages(database);
  const page = await openPage({ username: 'ines' });
  await page.setViewportSize({ width: 1400, height: 900 });
  await page.goto('/');
  const opened = [];
  // Runs four times for three rounds: the first opening loads an unseen chat and is dropped by
  // `slice(1)` below. The other chat in between makes each opening a real switch.
  for (let round = 0; round <= ROUNDS; round++) {
    opened.push(await openChat(page, CHAT));
    await openChat(page, OTHER_CHAT);
  }
  await openChat(page, CHAT);
  const composer = page.getByRole('textbox', { name: 'type your message...' });
  await composer.click();
  const sent = [];
  // The number makes each text unique, so an earlier message can't match.
  for (let round = 0; round < ROUNDS; round++) sent.push(await sendMessage(page, `Land in sight ${round}`));

  const list = page.getByRole('list', { name: 'Messages' });
  const older = page.getByRole('button', { name: 'Fetch more' });
  // Counts in pages of 50, which gives 39 clicks. The wait for the response is set up before the
  // click, so a fast answer isn't missed.
  for (let loaded = 50; loaded < MESSAGES; loaded += 50) {
    await Promise.all([page.waitForResponse(/op=GetChatMessages/), older.click()]);
  }
  await page.waitForTimeout(2000);

  const rounds = [];
  for (let round = 0; round < ROUNDS; round++) {
    await page.getByRole('region', { name: 'Messages' }).press('End');
    await page.waitForTimeout(1000);
    const frames = await list.evaluate(timeFrames);
    // Index 95 fits a sample of about 100 frames, so it has to change along with the number that
    // `timeFrames` returns.
    rounds.push(frames.sort((a, b) => a - b)[95] ?? 0);
  }
  // Brings the focus back from the message region, which took it for the End key.
  await composer.click();
  const pauses = [];
  for (let round = 0; round < ROUNDS; round++) {
    await page.evaluate(watchForPauses);
    await page.keyboard.type('Bring a warm coat, and the thermos. ', { delay: 120 });
    pauses.push(await page.evaluate(() => (window as unknown as { seen: { longest: number } }).seen.longest));
  }
  await page.context().close();
  return [
    { name: 'opening a chat seen before', value: Math.min(...opened.slice(1)), unit: 'ms', limit: 150 },
    { name: 'showing a sent message after Enter', value: Math.min(...sent), unit: 'ms', limit: 50 },
    {
      name: `longest pause while typing in a chat with ${MESSAGES} messages`,
      value: median(pauses),
      unit: 'ms',
      limit: 50,
    },
    {
      name: '95th percentile of the frame time while scrolling it',
      value: Math.min(...rounds),
      unit: 'ms',
      limit: TWO_FRAMES,
    },
  ];
};
