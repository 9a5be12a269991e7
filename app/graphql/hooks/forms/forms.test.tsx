/*
 * Runs the form hooks against a test organisation, from the list of all forms to a single form,
 * its cached copy and a missing id.
 */
import { test } from 'app/testing/organisation';
import { expect } from 'vitest';
import { useForm, useForms, useLazyForm } from '.';

test('a form lists the fields of its posts', async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  const page = await ines.use(() => ({ forms: useForms().data, ...useLazyForm() }));
  await expect.poll(() => page.current.forms?.length).toBeGreaterThan(10);
  const repair = page.current.forms?.find(({ type }) => type === 'ticketing');
  expect(repair).toMatchObject({ searchable: true, canCreatePost: true });
  expect(repair?.fields.find(({ name }) => name === 'urgency')).toMatchObject({ searchType: 'checkbox' });

  // The fallback only satisfies the compiler, because the assertions above fail if no form was
  // found.
  const formId = repair?.id ?? 0;
  const { getForm } = await page.current.getForm({ formId });
  expect(getForm).toMatchObject({ id: formId, options: { disableHashtags: true, disableMentions: false } });
  // There is no poll here: the form that getForm just fetched should be available from the cache
  // without loading.
  const cached = await ines.use(() => useForm({ formId }));
  expect(cached.current).toMatchObject({ loading: false, data: { id: formId } });
  await expect(page.current.getForm({ formId: 999 })).rejects.toThrow('no longer exists');
});
