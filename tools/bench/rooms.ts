import type { Page } from '@playwright/test';
import type { Measure } from './measurement';
import { addLatency } from './platform';

const ROOMS = ['Ferry Crews', 'Guest Houses', 'Kitchen & Galley', 'North Pier', 'South Pier', 'Photo Wall'];

/** The best run counts, since other load on the machine only slows it down. */
const ROUNDS = 3;

/** Measures the time from the mouse press until the room's posts are painted. */
function timeRoom(name: string) {
  return new Promise<number>((measured) => {
    let pressed = 0;
    document.addEventListener('mousedown', () => (pressed = performance.now()), {
      capture: true,
      once: true,
    });
    const observer = new MutationObserver(() => {
      const row = document.querySelector('[aria-label=Posts] [role=link]');
      if (!pressed || !row?.textContent?.startsWith(`${name} >>`)) return;
      observer.disconnect();
      requestAnimationFrame(() => setTimeout(() => measured(performance.now() - pressed)));
    });
    observer.observe(document.body, { childList: true, subtree: true, characterData: true });
  });
}

async function openRoom(page: Page, name: string) {
  const time = page.evaluate(timeRoom, name);
  await page.getByRole('navigation').getByRole('link', { name }).click();
  const measured = await time;
  // Waits for the rest of the room to load, so that it doesn't slow down the next one.
  await page.waitForTimeout(1000);
  return measured;
}

/** How long a member waits when they switch rooms, with a server that responds after 100 ms. */
export const rooms: Measure = async ({ openPage }) => {
  const page = await openPage({ username: 'ines' });
  await page.setViewportSize({ width: 1400, height: 900 });
  await addLatency(page);
  await page.goto('/rooms/1');
  await page.getByRole('list', { name: 'Posts' }).waitFor();
  await page.waitForTimeout(1000);

  const first = [];
  for (const name of ROOMS) first.push(await openRoom(page, name));
  const again = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    for (const name of ROOMS) again.push(await openRoom(page, name));
  }
  await page.context().close();
  return [
    { name: 'opening a room', value: Math.min(...first), unit: 'ms', limit: 500 },
    { name: 'opening a room seen before', value: Math.min(...again), unit: 'ms', limit: 150 },
  ];
};
