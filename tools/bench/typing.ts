import { median } from 'es-toolkit';
import type { Measure } from './measurement';
import { watchForPauses } from './pageTimes';

const CHARACTERS = 20_000;
const PARAGRAPH = `<p>The <b>ferry</b> leaves from <a href="https://example.com">the north pier</a> at 07:40, unless the wind is strong.</p>`;

/**
 * How long a key press blocks the page in the middle of a long text. The median of five sentences counts, since other
 * load on the machine delays some.
 */
export const typing: Measure = async ({ openPage }) => {
  const page = await openPage();
  await page.goto('/access');
  const text = page.getByRole('textbox', { name: 'How can we help?' });
  await text.click();
  await page.evaluate(
    (html) => {
      const clipboardData = new DataTransfer();
      clipboardData.setData('text/html', html);
      const paste = new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true });
      document.activeElement?.dispatchEvent(paste);
    },
    PARAGRAPH.repeat(CHARACTERS / 80),
  );
  await text.getByText('unless the wind').nth(100).click();
  await page.waitForTimeout(2000);

  const pauses = [];
  for (let sentence = 0; sentence < 5; sentence++) {
    await page.evaluate(watchForPauses);
    await page.keyboard.type('Bring a warm coat, and @somebody. ', { delay: 120 });
    pauses.push(await page.evaluate(() => (window as unknown as { seen: { longest: number } }).seen.longest));
  }
  await page.context().close();
  return [
    { name: 'longest pause while typing in a long text', value: median(pauses), unit: 'ms', limit: 50 },
  ];
};
