/*
 * Tests useLoadSettings against a real test organisation, with `window.fetch` replaced where a
 * late, failed or incomplete response is needed. The tests cover overlapping loads, recovery after
 * a failure, and texts that the response lacks.
 */
import { getSessionKey, setMainDomain } from 'app/_helpers/auth';
import { test } from 'app/testing/organisation';
import { expect, vi } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { useLoadSettings } from './useLoadSettings';

test("a response from before sign-in doesn't replace the settings after it", async ({ organisation }) => {
  await setMainDomain(organisation.organisationUrl);
  let isSignedIn = false;
  const { fetch } = window;
  // Holds back only the first response. The server answers it before the sign-in, but the hook
  // receives it only once `isSignedIn` is true.
  const delayed = vi.spyOn(window, 'fetch').mockImplementationOnce(async (...request) => {
    const response = await fetch(...request);
    await vi.waitUntil(() => isSignedIn);
    return response;
  });
  const { result } = await renderHook(useLoadSettings);

  await organisation.signIn('ines');
  const key = getSessionKey();
  // This second load overtakes the first one, which is still waiting.
  await result.current.refetch();
  await expect.poll(() => result.current.data?.isAuthenticatedVersion).toBe(true);

  isSignedIn = true;
  await delayed.mock.results[0]?.value;
  // Nothing visible happens when a response is ignored, so the test gives a wrong update 50 ms to
  // show up before it checks that there was none.
  await new Promise((settled) => setTimeout(settled, 50));
  expect(result.current).toMatchObject({ error: null, data: { isAuthenticatedVersion: true } });
  // The late response has no signed-in member, and must not end the session that began after its
  // request.
  expect(getSessionKey()).toBe(key);
});

test('a failed refetch of the settings is an error until the server responds again', async ({
  organisation,
}) => {
  await setMainDomain(organisation.organisationUrl);
  const { result } = await renderHook(useLoadSettings);
  await expect.poll(() => result.current.data?.app.app_name).toBe('Harbour & Pine');
  const fetch = vi.spyOn(window, 'fetch').mockRejectedValue(new TypeError('Failed to fetch'));
  // Not awaited, because the load can't succeed until `fetch` is restored below.
  void result.current.refetch();
  await expect.poll(() => result.current.error?.message).toBe('Loading of app settings has failed.');
  fetch.mockRestore();
  // No further refetch is called, so it is the retry of the pending load that clears the error.
  await expect.poll(() => result.current.error).toBeNull();
});

test("a text that the tenant's server lacks is shown in English", async ({ organisation }) => {
  await setMainDomain(organisation.organisationUrl);
  // One text is translated and one is null: the first must be kept, the second replaced by the
  // English one.
  const answer = { app_settings: {}, language_map: { try_again: 'Réessayer', skip_to_content: null } };
  vi.spyOn(window, 'fetch').mockResolvedValueOnce(Response.json(answer));
  const { result } = await renderHook(useLoadSettings);
  await expect
    .poll(() => result.current.data?.languageMap)
    .toMatchObject({ try_again: 'Réessayer', skip_to_content: 'Skip to content' });
});
