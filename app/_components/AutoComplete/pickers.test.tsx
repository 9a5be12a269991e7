/*
 * Runs the two pickers in a browser: AsyncSearchAutoComplete, whose searches go through
 * window.fetch, and AutoComplete, which gets the fixed list of people below. Each test signs a
 * member in through the organisation fixture and renders inside the wrapper that this returns.
 * Selections are read from a spy passed as onStateChange, everything else from the roles and texts
 * on the page. The tests about timing and failure replace window.fetch once the first options are
 * visible, and restore it before they end so that later tests get the real one.
 */
import { getSearchUserEntity } from 'app/graphql/hooks/search';
import { test } from 'app/testing/organisation';
import { expect, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { AsyncSearchAutoComplete } from '.';
import { AutoComplete } from './AutoComplete';

const names = ['Anna Smith', 'Bo Lund', 'Élise Roy', 'John Smith', 'John Smith'];
const people = names.map((displayName, id) =>
  getSearchUserEntity({ id, displayName, alias: `${displayName.split(' ')[0]}${id}@harbour.example` }),
);

/**
 * Gives undefined as long as the spy hasn't been called, so a polling assertion can retry instead
 * of failing with an exception.
 */
const labelsOf = (calls: ReturnType<typeof vi.fn>) =>
  calls.mock.lastCall?.[0].map(({ label }: { label: string }) => label);

test('a member finds and selects somebody with the keyboard', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const onStateChange = vi.fn();
  const page = await render(
    <AsyncSearchAutoComplete type="user" multiple label="Members" onStateChange={onStateChange} />,
    { wrapper },
  );
  await page.getByRole('combobox', { name: 'Members' }).click();
  await expect.poll(() => page.getByRole('option').elements().length).toBeGreaterThan(10);
  await userEvent.keyboard('lindqvist');
  await expect.element(page.getByRole('option')).toHaveTextContent('Tomas Lindqvist');
  await userEvent.keyboard('{ArrowDown}{Enter}');
  expect(labelsOf(onStateChange)).toEqual(['Tomas Lindqvist']);
  // The field is empty after a selection, so Backspace removes the last selected option instead of
  // a letter.
  await userEvent.keyboard('{Backspace}');
  expect(labelsOf(onStateChange)).toEqual([]);
  // Enter is pressed before the response arrives.
  await userEvent.keyboard('vera jankovic{Enter}{Tab}');
  // Polls because the selection can only follow once the response is there, after the focus has
  // already left the field.
  await expect.poll(() => labelsOf(onStateChange)).toEqual(['Vera Jankovic']);
  await expect.element(page.getByRole('combobox')).toHaveValue('');
});

test("the response of an earlier search doesn't replace that of a later one", async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const page = await render(<AsyncSearchAutoComplete type="user" label="Members" />, { wrapper });
  await page.getByRole('combobox').click();
  await expect.element(page.getByRole('option').first()).toBeVisible();
  // Keeps the real function, since the replacement below still has to send the request. Calling
  // window.fetch in there would call the replacement itself.
  const fetch = window.fetch;
  let isNewerShown = false;
  const slowed = vi.spyOn(window, 'fetch').mockImplementation(async (address, init) => {
    const answer = await fetch(address, init);
    // Holds back only the response to the first text. The one for "jankovic" passes at once and so
    // overtakes it.
    if (String(init?.body).includes('"tomas"')) await vi.waitUntil(() => isNewerShown);
    return answer;
  });
  await userEvent.keyboard('tomas');
  // The first request has to be under way before the text changes, or there would be no earlier
  // response to arrive late.
  await expect.poll(() => slowed.mock.calls.length).toBe(1);
  await userEvent.clear(page.getByRole('combobox'));
  await userEvent.keyboard('jankovic');
  await expect.element(page.getByRole('option')).toHaveTextContent('Vera Jankovic');
  isNewerShown = true;
  // This is the promise of the delayed call, so the late response has been handed to the picker
  // when the wait ends.
  await slowed.mock.results[0]?.value;
  // Leaves time to read the body and render. Without the pause, the last assertion could pass
  // before a late response had any chance to replace the list.
  await new Promise((read) => setTimeout(read, 100));
  await expect.element(page.getByRole('option')).toHaveTextContent('Vera Jankovic');
  slowed.mockRestore();
});

test('the highlighted option stays highlighted during a search', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const onStateChange = vi.fn();
  const page = await render(
    <AsyncSearchAutoComplete type="user" multiple allowCreateOption label="To" {...{ onStateChange }} />,
    { wrapper },
  );
  const field = page.getByRole('combobox');
  await field.click();
  await expect.element(page.getByRole('option').first()).toBeVisible();
  const fetch = window.fetch;
  let isTime = false;
  const slowed = vi.spyOn(window, 'fetch').mockImplementation(async (...request) => {
    // Holds every request from here on, so the list stays in its searching state until isTime is
    // set.
    await vi.waitUntil(() => isTime);
    return fetch(...request);
  });
  await userEvent.keyboard('Tomas');
  // No response can have arrived yet, so this option comes from those loaded when the list opened.
  await expect.element(page.getByRole('option', { name: 'Tomas Lindqvist' })).toBeVisible();
  await userEvent.keyboard('{ArrowUp}');
  await expect.poll(() => slowed.mock.calls.length).toBe(1);
  await expect.element(field).toHaveAttribute('aria-activedescendant');
  // The end of the search removes the "Searching..." row. In getDynamicOptions that row comes
  // first, so every row below it moves up by one, and a highlight kept as a mere position would
  // end up on another row.
  isTime = true;
  await expect.element(page.getByText('Searching...')).not.toBeInTheDocument();
  await userEvent.keyboard('{Enter}');
  expect(labelsOf(onStateChange)).toEqual(['Tomas Lindqvist']);
  slowed.mockRestore();
});

test('a failed search shows the error until the text changes', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const page = await render(<AsyncSearchAutoComplete type="user" label="Members" />, { wrapper });
  await page.getByRole('combobox').click();
  await expect.element(page.getByRole('option').first()).toBeVisible();
  const fetch = vi.spyOn(window, 'fetch').mockRejectedValue(new Error('Network error'));
  await userEvent.keyboard('an');
  await expect.element(page.getByRole('alert')).toHaveTextContent('can’t be reached');
  // Finding nothing and failing are different: with hasFailed set, getDynamicOptions returns an
  // empty list instead of the "No Options" row.
  await expect.element(page.getByText('No Options')).not.toBeInTheDocument();
  // The next letter starts a new search, which has to reach the real server for the options to
  // return.
  fetch.mockRestore();
  await userEvent.keyboard('n');
  await expect.element(page.getByRole('alert')).not.toBeInTheDocument();
  await expect.element(page.getByRole('option').first()).toBeVisible();
});

test("a picker for a single option replaces it, accepts no free text and doesn't trap the focus", async ({
  organisation,
}) => {
  const { wrapper } = await organisation.signIn('ines');
  const onStateChange = vi.fn();
  const page = await render(
    <>
      <AutoComplete options={people} defaultValue={people.slice(0, 1)} onStateChange={onStateChange} />
      <button type="button">Next</button>
    </>,
    { wrapper },
  );
  const field = page.getByRole('combobox');
  await field.click();
  await userEvent.keyboard('xyz');
  // With Anna selected, typed text isn't kept. If it were, it would also filter the list, and Bo
  // Lund couldn't be clicked below.
  await expect.element(field).toHaveValue('');
  await page.getByRole('option', { name: 'Bo Lund' }).click();
  expect(labelsOf(onStateChange)).toEqual(['Bo Lund']);
  await userEvent.keyboard('{Backspace}');
  expect(labelsOf(onStateChange)).toEqual([]);
  // Typed without the accent: asTyped reduces both "elise" and "Élise" to "elise".
  await userEvent.keyboard('elise');
  await expect.element(page.getByRole('option')).toHaveTextContent('Élise Roy');
  await userEvent.keyboard('{Escape}{Tab}');
  await expect.element(page.getByRole('button', { name: 'Next' })).toHaveFocus();
});

test('of two members with the same name, the highlighted one is selected', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const onStateChange = vi.fn();
  const page = await render(<AutoComplete options={people} onStateChange={onStateChange} />, { wrapper });
  await page.getByRole('combobox').click();
  await userEvent.keyboard('john{ArrowDown}{ArrowDown}{Enter}');
  // Typing "john" leaves the ids 3 and 4, and the second arow press reaches 4. The whole option is
  // compared because the labels are equal.
  expect(onStateChange).toHaveBeenCalledWith([people[4]]);
});

// The first row matches aliases regardless of case. In the second, the empty piece after the last
// line break is dropped, and both "Acme" pieces get the id unknown-Acme, so uniqBy keeps one. In
// the third, four unknown names exceed the limit of 3, so the first three stay and the warning
// appears.
test.for([
  ['ANNA0@HARBOUR.EXAMPLE, bo1@harbour.example', undefined, ['Anna Smith', 'Bo Lund']],
  ['Anna Smith\r\nAcme,,Acme\n', undefined, ['Anna Smith', 'Acme']],
  ['a,b,c,d', 3, ['a', 'b', 'c']],
] as const)('a picker turns pasted %j (limit %s) into %j', async ([text, cap, chosen], { organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const onStateChange = vi.fn();
  const page = await render(
    <AutoComplete
      multiple
      allowPaste
      options={people}
      maxPasteItemsAllowed={cap}
      onStateChange={onStateChange}
    />,
    { wrapper },
  );
  await page.getByRole('combobox').click();
  const clipboardData = new DataTransfer();
  clipboardData.setData('text/plain', text);
  // The event has to bubble, since React listens at the root of the tree. Dispatching is
  // synchronous, so the selection can be checked right afterwards without polling.
  page
    .getByRole('combobox')
    .element()
    .dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }));
  expect(labelsOf(onStateChange)).toEqual(chosen);
  await expect.poll(() => page.getByRole('alert').elements().length).toBe(cap ? 1 : 0);
  // The list would cover the warning.
  if (cap) await expect.element(page.getByRole('listbox')).not.toBeInTheDocument();
});
