import { median } from 'es-toolkit';
import { buildPage, openEmptyPage } from './buildPage';
import type { Measure } from './measurement';

/** Times the way from the press of the mouse until the options are painted. */
function timeOpening() {
  return new Promise<number>((measured) => {
    let pressed = 0;
    document.addEventListener('mousedown', () => (pressed = performance.now()), {
      capture: true,
      once: true,
    });
    const observer = new MutationObserver(() => {
      if (!document.querySelector('[role=option]')) return;
      observer.disconnect();
      requestAnimationFrame(() => setTimeout(() => measured(performance.now() - pressed)));
    });
    observer.observe(document.body, { childList: true, subtree: true });
  });
}

/** How long a member waits for a long list to open; the middle one of five, since other work on the machine delays some. */
export const longList: Measure = async ({ openPage, root }) => {
  const page = await openPage();
  const content = await buildPage(root, 'longList.page.tsx');
  const times = [];
  for (let opening = 0; opening < 5; opening++) {
    await openEmptyPage(page);
    await page.addScriptTag({ content });
    const field = page.getByRole('combobox');
    await field.waitFor();
    await page.waitForTimeout(500);
    const time = page.evaluate(timeOpening);
    await field.click();
    times.push(await time);
  }
  await page.context().close();
  return [{ name: 'opening a list of 10,000 options', value: median(times), unit: 'ms', limit: 200 }];
};
