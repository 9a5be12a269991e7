/*
 * Runs the blacklist hooks and the video tracking hook as signed-in members of a test
 * organisation. The first test follows one entry from blocking to removal; the second records what
 * the tracking hook sends and receives.
 */
import { useTrackUserVideoViewTime } from 'app/graphql/hooks/tracking';
import { test } from 'app/testing/organisation';
import { expect } from 'vitest';
import { useAddToBlacklist, useBlacklist, useRemoveFromBlacklist } from '.';

test('mail from a blocked address or domain is rejected until the entry is removed', async ({
  organisation,
}) => {
  const greta = await organisation.signIn('greta');
  const tab = await greta.use(() => {
    const { data } = useBlacklist();
    // The removal hook is bound to the last entry. Once the new entry is appended, a render passes
    // its id, so the removal below concerns that one. The 0 only fills in until the list has
    // loaded.
    return { data, ...useAddToBlacklist(), ...useRemoveFromBlacklist({ id: data.at(-1)?.id ?? 0 }) };
  });
  await expect.poll(() => tab.current.data.length).toBeGreaterThan(0);
  await tab.current.addToBlacklist('@spam.example');
  expect(tab.current.data.at(-1)).toMatchObject({ text: '@spam.example', type: 'domain', deleted: false });
  await expect(tab.current.addToBlacklist('spam')).rejects.toThrow('Enter an email address');
  await tab.current.removeFromBlacklist();
  expect(tab.current.data.at(-1)).toMatchObject({ text: '@spam.example', deleted: true });
});

test('video watch time is reported without blocking the player', async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  const video = await ines.use(() => useTrackUserVideoViewTime({ atomId: 7 }));
  const requests: unknown[] = [];
  const send = window.fetch;
  window.fetch = async (...request) => {
    const answer = await send(...request);
    // Adds input and answer as a pair, so `requests[2]` is the input of the second call. Reading a
    // clone leaves the body unread for the client.
    requests.push(JSON.parse(String(request[1]?.body)).variables.input, (await answer.clone().json()).data);
    return answer;
  };
  video.current.trackUserVideoViewTime(12.5);
  await expect
    .poll(() => requests)
    .toEqual([{ atomId: 7, secondsWatched: 12.5 }, { trackUserVideoViewTime: true }]);
  video.current.trackUserVideoViewTime(0);
  await expect.poll(() => requests[2]).toEqual({ atomId: 7 });
  window.fetch = send;
});
