/*
 * Renders the views menu in a browser as a signed-in member and checks what it shows. The first
 * two tests replace the data hook with canned results from `viewsOf`, which covers the order of
 * rows and a failed request. The last one uses the real hook and follows a reminder from the tab
 * to its toast.
 */
import { NO_POST, PostContext } from 'app/_components/Post/PostContext/usePostContextState';
import { usePostViewsAndUnreads } from 'app/graphql/hooks/posts/query/usePostViewsAndUnreads';
import { test } from 'app/testing/organisation';
import { expect } from 'vitest';
import { render } from 'vitest-browser-react';
import { ViewsMenu } from './ViewsMenu';

const doNothing = () => undefined;
const member = (id: number) => ({ id, displayName: `Member ${id}` });

const viewsOf = (totalViews: number, readError?: Error) => () => ({
  loading: false,
  readError,
  data: {
    totalViews,
    views: [true, false, false]
      .slice(0, totalViews)
      .map((sinceEdit, id) => ({ user: member(id), sinceEdit })),
    unreads: [],
  },
});

test('readers since the last edit are listed above earlier ones', async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const page = await render(<ViewsMenu id={1} useViewsUnreadsHook={viewsOf(3)} onClose={doNothing} />, {
    wrapper,
  });
  // Polls because the rows may not be there at the first look. The heading is a list item too, so
  // it counts as a row.
  await expect
    .poll(() =>
      page
        .getByRole('listitem')
        .elements()
        .map((row) => row.textContent),
    )
    .toEqual(['Member 0', 'Views before last edit', 'Member 1', 'Member 2']);
});

test("a list that failed to load isn't shown as empty", async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  // The error needs an empty list, because the menu ignores it once there are rows to show.
  const useViews = viewsOf(0, new Error());
  const page = await render(<ViewsMenu id={1} useViewsUnreadsHook={useViews} onClose={doNothing} />, {
    wrapper,
  });
  await expect.element(page.getByText('Error: failed to fetch')).toBeVisible();
});

test("an administrator can remind members who haven't read a post", async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('greta');
  // The menu takes the post's id from this context, and without one the unread list has no footer
  // and no reminder button.
  const page = await render(
    <PostContext value={{ ...NO_POST, saved: { id: 1 } }}>
      <ViewsMenu id={1} useViewsUnreadsHook={usePostViewsAndUnreads} onClose={doNothing} />
    </PostContext>,
    { wrapper },
  );
  await page.getByRole('tab', { name: /Unread/ }).click();
  await page.getByRole('button', { name: 'Notify all unread users' }).click();
  await expect.element(page.getByText('All unread members have been notified')).toBeVisible();
});
