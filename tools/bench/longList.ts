import { median } from 'es-toolkit';
import { buildPage, openEmptyPage } from './buildPage';
import type { Measure } from './measurement';

/** Measures the time from the mouse press until the options are painted. */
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

/**
 * How long a long list of options takes to open. The median of five runs counts, since other load on the machine
 * delays some.
 */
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
