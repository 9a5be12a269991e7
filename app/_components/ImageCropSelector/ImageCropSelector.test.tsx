/*
 * Checks in a real browser what happens to a chosen file, depending on its size compared with the
 * required 64×64. Each test signs in to get the wrapper with the providers, renders the selector,
 * uploads a generated file through the hidden or visible file input and then polls, since
 * measuring the image is asynchronous.
 */
import { test } from 'app/testing/organisation';
import { expect, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { ImageCropSelector } from '.';

async function makePicture(width: number, height: number) {
  const canvas = new OffscreenCanvas(width, height);
  // Some browsers refuse to encode a canvas that never had a context, so one is requested although
  // nothing is drawn.
  canvas.getContext('2d');
  return new File([await canvas.convertToBlob()], 'icon.png', { type: 'image/png' });
}

// In the last case 80 pixels would be enough, but the side of 50 pixels alone leads to the
// rejection.
test.for([
  ['is used unchanged if it has that size', 64, 64, { taken: 1, dialogs: 0, errors: 0 }],
  ['opens the crop dialog if it is larger', 128, 70, { taken: 0, dialogs: 1, errors: 0 }],
  ['is rejected if one side is too short', 50, 80, { taken: 0, dialogs: 0, errors: 1 }],
] as const)('an image for a 64×64 crop selector %s', async ([, width, height, outcome], { organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const onChange = vi.fn();
  const page = await render(
    <ImageCropSelector width={64} height={64} accept="image/png" buttonText="Choose" onChange={onChange} />,
    { wrapper },
  );
  const input = page.container.querySelector('input');
  if (!input) throw new Error('The file input is missing');
  await userEvent.upload(input, await makePicture(width, height));
  // The three counts are compared together, so an image that is taken must not open a dialog or
  // show an error as well.
  await expect
    .poll(() => ({
      taken: onChange.mock.calls.length,
      dialogs: document.querySelectorAll('.MuiModal-root').length,
      errors: page.getByText('This image is too small.').elements().length,
    }))
    .toEqual(outcome);
});

test('an SVG image can be cropped', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const onChange = vi.fn();
  const page = await render(
    <ImageCropSelector width={64} height={64} buttonText="Choose" onChange={onChange} />,
    { wrapper },
  );
  // At 128×128 the drawing is larger than required, so it reaches the crop dialog.
  const drawing = '<svg xmlns="http://www.w3.org/2000/svg" width="128" height="128"/>';
  const input = page.container.querySelector('input') as HTMLInputElement;
  await userEvent.upload(input, new File([drawing], 'icon.svg', { type: 'image/svg+xml' }));
  await page.getByRole('button', { name: 'Crop image' }).click();
  // The type differs from that of the upload, which shows that the cropped result arrived and not
  // the SVG file.
  await expect.poll(() => onChange.mock.lastCall?.[0].type).toBe('image/png');
});
