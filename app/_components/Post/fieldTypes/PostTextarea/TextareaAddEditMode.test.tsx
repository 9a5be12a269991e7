/*
 * Runs the real editor in a browser, signed in to a test organisation, and checks what `onChange`
 * receives: the text to store, its images and the ids of removed ones. One test follows an upload
 * through failure, cancelling and undo, the other pastes images from one text into another.
 */
import {
  InFlightAttachmentsContextProvider,
  useInFlightAttachments,
} from 'app/_components/Post/fieldTypes/FileAttachments/InFlightAttachmentsContext';
import { PostContextMode } from 'app/_components/Post/PostContext/types';
import { test } from 'app/testing/organisation';
import { pastePicture } from 'app/testing/pastePicture';
import { simulateFaults } from 'app/testing/simulateFaults';
import { expect, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { TextareaAddEditMode } from './TextareaAddEditMode';

/**
 * Makes the state of the shared uploads visible, so that the test can wait for it.
 */
function Pending() {
  return <output>{useInFlightAttachments()?.hasPendingFileUploads ? 'waits' : 'ready'}</output>;
}

test('an image whose upload fails can be removed, and the text is saved without waiting for it', async ({
  organisation,
}) => {
  const { wrapper } = await organisation.signIn('ines');
  const onChange = vi.fn();
  const page = await render(
    <InFlightAttachmentsContextProvider mode={PostContextMode.add}>
      <TextareaAddEditMode savedValue="<p>Tea</p>" onChange={onChange} />
      <Pending />
    </InFlightAttachmentsContextProvider>,
    { wrapper },
  );
  // Starts after the sign-in and ends before the undo below, so that the first upload fails and
  // the second one can succeed.
  const stopFaults = simulateFaults({ outcomeOf: () => 'lost' });
  await expect.element(page.getByRole('toolbar')).toBeVisible();
  const text = page.getByRole('textbox');
  await text.click();
  await userEvent.keyboard('{End}');
  pastePicture(text.element());
  await userEvent.keyboard(' time');
  await expect.element(page.getByText('waits')).toBeVisible();
  // The reported text leaves out the image without a file but has the words typed after it.
  await vi.waitFor(() => expect(onChange.mock.lastCall?.[0]).toBe('<p>Tea time</p>'));

  await page.getByRole('button', { name: 'Cancel upload' }).click();
  // Cancelling takes the image out of the text, which unmounts its `InlineUpload` and so ends the
  // waiting.
  await expect.element(page.getByText('ready')).toBeVisible();
  expect(text.element().querySelector('img')).toBeNull();

  stopFaults();
  await text.click();
  // Undo brings the image back, and with it a new upload.
  await userEvent.keyboard('{Control>}z{/Control}');
  await vi.waitFor(() =>
    expect(onChange.mock.lastCall?.[0]).toMatch(/^<p>Tea<img src="INLINE_IMAGE:\d+".*time<\/p>$/),
  );
  const [html, images, removedIds] = onChange.mock.lastCall ?? [];
  // The number in the stored text has to be the id of the reported file.
  expect(html).toContain(images[0].id);
  expect(removedIds).toEqual([]);
});

test('an uploaded image that is copied into another post gets its own file there', async ({
  organisation,
}) => {
  const { wrapper } = await organisation.signIn('ines');
  // Opens an editor with its own `onChange`. The explicit empty `savedAttachments` matters, since
  // leaving the prop out means that the text can't have files. Before the first call `told`
  // returns an empty array, so that the waiting assertions fail and are tried again.
  const write = async (savedValue: string) => {
    const onChange = vi.fn();
    const page = await render(
      <TextareaAddEditMode savedValue={savedValue} savedAttachments={[]} onChange={onChange} />,
      { wrapper },
    );
    await expect.element(page.getByRole('toolbar')).toBeVisible();
    const text = page.getByRole('textbox');
    await text.click();
    return { page, text: text.element(), told: () => onChange.mock.lastCall ?? [] };
  };
  const first = await write('<p>Tea</p>');
  pastePicture(first.text);
  await vi.waitFor(() => expect(first.told()[1]).toHaveLength(1));
  const [{ id, saved }] = first.told()[1];
  await first.page.unmount();

  // Images that the text already had, or that can't be downloaded, keep their URL.
  const others = ['old', 'gone'].map((name) => `<img src="${organisation.organisationUrl}/v2/${name}.png">`);
  // The text starts with one of the two URLs; the other is pasted together with the uploaded
  // image.
  const second = await write(`<p>Tea${others[0]}</p>`);
  const clipboardData = new DataTransfer();
  clipboardData.setData('text/html', `<p>${others[1]}<img src="${saved.url}"></p>`);
  second.text.dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }));
  await vi.waitFor(() => {
    const [html, images] = second.told();
    // One file for three images: just the uploaded picture is copied, under a new id.
    expect(images).toHaveLength(1);
    expect(images[0].id).not.toBe(id);
    // Strips the tag down to its `src="…"` attribute, so that other attributes of the stored image
    // don't matter.
    for (const source of [...others, `src="INLINE_IMAGE:${images[0].id}"`])
      expect(html).toContain(source.replace(/^<img |>$/g, ''));
  });
});
