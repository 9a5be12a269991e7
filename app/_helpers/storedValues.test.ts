/*
 * Checks in small tables how stored texts and image URLs are converted, including inputs that must
 * come back unchanged.
 */
import { expect, test } from 'vitest';
import { decodeString } from './decodeString';
import { sizedPicture } from './sizedPicture';

test.each([
  ['Oslo\\, Norway', 'Oslo, Norway'],
  ['%41+b', 'A+b'],
  ['50% \\, off', '50% \\, off'],
])('decodeString decodes the stored text %j as %j', (stored, text) => {
  expect(decodeString(stored)).toBe(text);
});

// The extension must end the URL and consist of letters, so a query or the digit in "mp4" prevents
// a change.
test.each([
  ['/p/photo.jpg', true, '/p/photo_80c40.jpg'],
  ['/p/photo.JPG', false, '/p/photo_80x40.JPG'],
  ['/p/photo.jpg?v=2', true, '/p/photo.jpg?v=2'],
  ['/p/film.mp4', true, '/p/film.mp4'],
])('sizedPicture converts the URL %s (crop: %s) to %s', (address, crop, sized) => {
  expect(sizedPicture(address, { width: 80, height: 40, crop })).toBe(sized);
});
