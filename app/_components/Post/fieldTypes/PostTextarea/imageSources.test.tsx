/*
 * Checks that image sources survive the way from the stored text to the editor and back, and that
 * a removed image returns to a sensible place.
 */
import { expect, test } from 'vitest';
import { mapImageSources, readMarker, restoreImage, toMarker } from './imageSources';

/**
 * The id 12 is also the start of 123, so matching only part of a marker would mix them up. The &
 * in the first address shows whether addresses are escaped.
 */
const ADDRESSES: Record<number, string> = { 12: '/files/12?a=1&b=2', 123: '/files/123' };

test('images in a text are converted and restored without changing anything else', () => {
  const stored = `<P style='x'>Tea &nbsp;<img alt="a > b" src="INLINE_IMAGE:123"><br><img src="INLINE_IMAGE:12" width=5>
    <a href="/files/123">/files/123</a><img src="INLINE_IMAGE:12"><img src="https://example.com/?a&amp;b"></P>`;
  // A source that isn't a marker looks up id 0, which has no address, and is returned unchanged.
  const shown = mapImageSources(stored, (source) => ADDRESSES[readMarker(source) ?? 0] ?? source);
  expect(shown).toContain('src="/files/12?a=1&amp;b=2" width=5');
  expect(shown).not.toContain('INLINE_IMAGE');

  const idOf = (source: string) => Object.entries(ADDRESSES).find(([, address]) => address === source)?.[0];
  const isUploaded = (source: string) => idOf(source) !== undefined;
  expect(
    mapImageSources(shown, (source) => (isUploaded(source) ? toMarker(idOf(source) ?? '') : source)),
  ).toBe(stored);
  // Only the tag is removed, so the spaces on both sides of it remain.
  expect(mapImageSources('Tea <img src="blob:x"> time', () => null)).toBe('Tea  time');
});

test.for([
  ['where it was if the text is unchanged', '<p>Tea  time</p>', '<p>Tea <img src="/1"> time</p>'],
  [
    'where it was if only the text after it has changed',
    '<p>Tea  timetable</p>',
    '<p>Tea <img src="/1"> timetable</p>',
  ],
  [
    'where it was if only the text before it has changed',
    '<h1>Soon</h1><p>Tea  time</p>',
    '<h1>Soon</h1><p>Tea <img src="/1"> time</p>',
  ],
  ['at the end if the text around it is gone', '<p>Coffee</p>', '<p>Coffee</p><p><img src="/1"></p>'],
])('restoreImage puts a removed image back %s', ([, html, restored]) => {
  expect(restoreImage(html ?? '', '<p>Tea <img src="/1"> time</p>', '/1')).toBe(restored);
});
