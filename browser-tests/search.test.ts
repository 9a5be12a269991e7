/*
 * Exercises the search page: keeping the list beside an opened result, restoring a search from its
 * URL, ignoring an outdated response, and filtering and saving a search for tickets. The tests
 * reach the list and the text field through the shared locators results and keyword, which are
 * resolved again at each use and so keep working when the list is redrawn.
 */
import type { Page } from '@playwright/test';
import { comment, expect, test } from './fixtures';

const results = (page: Page) => page.getByRole('list', { name: 'Results' }).getByRole('link');
const keyword = (page: Page) => page.getByRole('textbox', { name: 'Enter keyword' });

test('a search keeps its scroll position, opens results beside the list, and is in the URL', async ({
  signIn,
}) => {
  const ines = await signIn('ines');
  await ines.goto('/');
  await ines.getByRole('banner').getByRole('button', { name: 'Search' }).click();
  await expect(keyword(ines)).toBeFocused();
  await ines.keyboard.type('pier');
  await ines.keyboard.press('Enter');
  // The last post lies furthest down, so clicking it scrolls the list, and the check after goBack
  // can tell whether the position was kept. The title is the second line of the row's text: "News
  // >> Harbour\nNew pier" gives "New pier".
  const lastText = await results(ines).filter({ hasText: '>>' }).last().innerText();
  const title = lastText.split('\n')[1] ?? '';
  const row = results(ines).filter({ hasText: title }).first();
  await row.click();
  await expect(ines.getByRole('article').getByRole('heading', { name: title })).toBeVisible();
  await expect(ines).toHaveURL(/\/search\/posts\/\d+\?q=pier&adv_sort_relevance=1&$/);
  await ines.goBack();
  await expect(row).toBeInViewport();

  // A link to another search, shared by a member or saved in the old interface.
  await ines.goto('/users/0/search?q=Portuguese');
  await expect(keyword(ines)).toHaveValue('Portuguese');
  await results(ines).first().click();
  await expect(ines.getByText('Speaks Portuguese')).toBeVisible();
  await ines.reload();
  // The search is still there after a reload although a result had been opened.
  await expect(results(ines)).toHaveCount(1);
  await ines.getByText('View all posts and comments by').click();
  await expect(results(ines).first()).toContainText('Pedro Salgado');
  await expect(results(ines).first()).toContainText('>>');
  // The link searches by member and not by text, so the field has to be emptied.
  await expect(keyword(ines)).toHaveValue('');
});

test('a late response never replaces the results of a newer search', async ({ signIn }) => {
  const ines = await signIn('ines');
  await ines.goto('/search');
  // The promise's executor runs at once and replaces this empty function with resolve, so calling
  // it later releases the request that is held back.
  let answerFirst = () => {};
  const isLate = new Promise<void>((resolve) => {
    answerFirst = resolve;
  });
  await ines.route('**/graphql?op=GetSearchResults', async (route) => {
    const { searchValue } = route.request().postDataJSON().variables.input;
    // Only the first search is held back. The second passes straight through and is answered
    // first, which creates the order the test is about.
    if (searchValue.includes('kittiwake')) await isLate;
    await route.continue();
  });
  await keyword(ines).fill('kittiwake');
  await keyword(ines).press('Enter');
  await expect(ines.getByText('Loading search results')).toBeVisible();
  await keyword(ines).fill('Portuguese');
  await keyword(ines).press('Enter');
  await expect(results(ines)).toHaveCount(1);
  // The wait has to begin before the request is released, or the response could arrive unnoticed.
  // The newer search has already shown its result, so the next response is the late one.
  const late = ines.waitForResponse('**/graphql?op=GetSearchResults');
  answerFirst();
  await late;
  // The list is already correct, so the checks below would pass at once. The pause gives the page
  // time to process the late response first.
  await ines.waitForTimeout(200);
  await expect(results(ines)).toHaveCount(1);
  await expect(results(ines)).toContainText('Pedro Salgado');
});

test('tickets can be filtered by their fields, and the search can be saved', async ({ signIn }) => {
  const ines = await signIn('ines');
  await ines.goto('/search');
  await ines.getByRole('combobox', { name: 'Type' }).click();
  await ines.getByRole('option', { name: 'Repair Request' }).click();
  await ines.getByRole('checkbox', { name: 'Open', exact: true }).check();
  await ines.getByRole('checkbox', { name: 'Closed' }).check();
  await ines.getByText('Additional filter options').click();
  await ines.getByRole('combobox', { name: 'From member' }).fill('tomas');
  await ines.getByRole('option', { name: 'Tomas Lindqvist' }).click();
  await ines.getByRole('tab', { name: 'Results' }).click();
  await expect(ines.getByText('Status: Open OR Closed')).toBeVisible();
  const row = results(ines).first();
  await expect(row).toContainText('Tomas Lindqvist');
  await row.click();
  await ines.getByRole('article').getByRole('button', { name: 'In Progress' }).click();
  // The row in the list has to follow changes made in the article beside it: first the new status,
  // then the time of the comment.
  await expect(row).toContainText('In progress');
  await comment(ines, 'On my way');
  await expect(row).toContainText('a few seconds ago');
  await ines.goBack();

  // The URL contains only the member's id.
  await ines.reload();
  // The name has to be looked up again from the id after the reload, before the filter can show
  // it.
  const member = ines.getByText('Members: Tomas Lindqvist');
  // The button is a sibling of the text, so the search for it starts at their parent.
  await member.locator('..').getByRole('button', { name: 'Remove this filter' }).click();
  await expect(results(ines).filter({ hasNotText: 'Tomas Lindqvist' }).first()).toBeVisible();
  // The encoded part reads Open||Closed. The end of the pattern ensures that no member filter
  // follows it.
  await expect(ines).toHaveURL(/ticket_status=Open%7C%7CClosed$/);
  await ines.getByRole('tab', { name: 'Filters' }).click();
  await expect(ines.getByRole('checkbox', { name: 'Closed' })).toBeChecked();

  await ines.getByRole('main').getByRole('button', { name: 'Subscribe' }).click();
  // The keyboard types into whatever has the focus, so the field must have received it first.
  await expect(ines.getByRole('textbox', { name: 'Enter name for saved search' })).toBeFocused();
  await ines.keyboard.type('Repairs');
  await ines.keyboard.press('Enter');
  await expect(ines.getByText('You are now subscribed to Repairs')).toBeVisible();
  await ines.getByRole('main').getByRole('button', { name: 'Subscribed' }).click();
  await expect(ines.getByText('You are no longer subscribed to Repairs')).toBeVisible();
});
