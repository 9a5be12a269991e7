/*
 * Loads an image that doesn't exist inside editable text, and expects a second request without any
 * trace in the markup.
 */
import { expect, test, vi } from 'vitest';
import { retryImages } from './retryImages';

test("a failed image is loaded again, and the text being edited around it doesn't change", async () => {
  retryImages();
  const text = document.createElement('div');
  text.contentEditable = 'true';
  const html = '<p>The pier <img src="nowhere.png"></p>';
  text.innerHTML = html;
  document.body.append(text);
  const lost = vi.fn();
  // Attached in the same task as the markup, so the error can't fire before it.
  text.querySelector('img')?.addEventListener('error', lost);
  await vi.waitFor(() => expect(lost).toHaveBeenCalledOnce());
  expect(text.innerHTML).toBe(html);
  const tries = performance.getEntriesByType('resource').filter(({ name }) => name.endsWith('nowhere.png'));
  expect(tries.length).toBeGreaterThan(1);
});
