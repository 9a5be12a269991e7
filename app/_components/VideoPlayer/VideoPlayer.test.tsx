import { test } from 'app/testing/organisation';
import { recordClip } from 'app/testing/recordClip';
import { expect, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { VideoPlayer } from './VideoPlayer';

test('a video tells its page when it starts and ends', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const onPlaying = vi.fn();
  const onEnded = vi.fn();
  const sources = [{ src: await recordClip(), type: 'video/webm' }];
  const page = await render(<VideoPlayer muted playerOptions={{ sources }} {...{ onPlaying, onEnded }} />, {
    wrapper,
  });
  await page.getByRole('button', { name: 'Play' }).click();
  await expect.poll(() => onPlaying.mock.calls.length).toBe(1);
  await expect.element(page.getByRole('button', { name: 'Play' })).not.toBeInTheDocument();
  await expect.poll(() => onEnded.mock.calls.length).toBe(1);
  expect(onEnded.mock.lastCall?.[1]).toBeGreaterThan(0.5);
});

test('a stream is asked for at its signed addresses from the playlist on', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const open = vi.spyOn(XMLHttpRequest.prototype, 'open');
  const file = `${organisation.address}/film/all.m3u8`;
  const page = await render(
    <VideoPlayer
      typeSpecificProps={{ hlsUrl: file, hlsFiles: [`${file}?signature=old`, `${file}?signature=new`] }}
      playerOptions={{ sources: [{ src: '/film.mp4' }] }}
    />,
    { wrapper },
  );
  await expect.poll(() => open.mock.calls[0]?.[1]).toBe(`${file}?signature=new`);
  await expect.element(page.getByRole('alert')).toHaveTextContent("This video can't be played.");
  open.mockRestore();
});
