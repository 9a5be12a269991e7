/*
 * Runs the player in a real browser with recorded media, once from a plain source and once from a
 * stream. The stream test replaces `XMLHttpRequest.open`, so that it can cut the connection and
 * answer the signed URL with the recording. Both wait by polling, since playback moves on in its
 * own time.
 */
import { test } from 'app/testing/organisation';
import { recordClip } from 'app/testing/recordClip';
import { recordStream } from 'app/testing/recordStream';
import { expect, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { VideoPlayer } from './VideoPlayer';

test('a video reports when it starts and ends', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const onPlaying = vi.fn();
  const onEnded = vi.fn();
  const sources = [{ src: await recordClip(), type: 'video/webm' }];
  const page = await render(<VideoPlayer muted playerOptions={{ sources }} {...{ onPlaying, onEnded }} />, {
    wrapper,
  });
  await page.getByRole('button', { name: 'Play' }).click();
  await expect.poll(() => onPlaying.mock.calls.length).toBe(1);
  // The play button stays away after the first start, even once the video has ended.
  await expect.element(page.getByRole('button', { name: 'Play' })).not.toBeInTheDocument();
  await expect.poll(() => onEnded.mock.calls.length).toBe(1);
  // The second argument is the position at the end, in seconds.
  expect(onEnded.mock.lastCall?.[1]).toBeGreaterThan(0.5);
});

test('a stream loads on demand from its signed URLs, and recovers from a network error', async ({
  organisation,
}) => {
  const { wrapper } = await organisation.signIn('ines');
  // Browsers only play sound after a user gesture.
  await userEvent.click(document.body);
  const stream = await recordStream();
  const file = `${organisation.organisationUrl}/film/all.m3u8`;
  const signed = `${file}?signature=new`;
  // While this is true, each request goes to an address that is expected to fail, which the player
  // treats as a lost connection.
  let isCut = true;
  const { open } = XMLHttpRequest.prototype;
  const asked = vi.spyOn(XMLHttpRequest.prototype, 'open').mockImplementation(function ask(
    this: XMLHttpRequest,
    method,
    address,
  ) {
    // Only the newly signed URL leads to the recording. A request for the bare playlist URL or the
    // old signature would pass through unchanged.
    const answer = address === signed ? stream : address;
    return open.call(this, method, isCut ? 'http://localhost:9' : answer, true);
  });
  // Both signed URLs are the same up to the question mark, so they share one key in the player's
  // map and the later one, `signature=new`, wins.
  const page = await render(
    <VideoPlayer
      typeSpecificProps={{ hlsUrl: file, hlsFiles: [`${file}?signature=old`, signed] }}
      playerOptions={{ sources: [{ src: '/film.mp4' }] }}
    />,
    { wrapper },
  );
  expect(asked).not.toHaveBeenCalled();
  await page.getByRole('button', { name: 'Play' }).click();
  await expect.element(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  // Nothing clicks "Try again" here: the player has to recover through its own delayed retry.
  isCut = false;
  const film = page.container.querySelector('video') as HTMLVideoElement & {
    webkitAudioDecodedByteCount: number;
  };
  await expect.poll(() => film.currentTime).toBeGreaterThan(1);
  expect(film.webkitAudioDecodedByteCount).toBeGreaterThan(0);
  // Puts the real `open` back for code that runs later in this page.
  asked.mockRestore();
});
