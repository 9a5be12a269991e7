/*
 * Checks in a browser that the two variants of a member's room list show different rooms, by
 * rendering them as tabs of one header and switching between them.
 */
import { ScrollAdjustableTabHeader } from 'app/_components/ScrollAdjustableTabHeader';
import { RoomListType } from 'app/graphql/hooks/rooms/query/useRoomList';
import { test } from 'app/testing/organisation';
import { expect } from 'vitest';
import { render } from 'vitest-browser-react';
import { SharedRoomList } from './SharedRoomList';

test("a profile lists the member's rooms and completed courses", async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('ines');
  const tabs = [
    { id: 'rooms', label: 'Rooms', component: <SharedRoomList userId="3" /> },
    {
      id: 'courses',
      label: 'Courses',
      component: <SharedRoomList userId="3" type={RoomListType.completedCourses} />,
    },
  ];
  const page = await render(<ScrollAdjustableTabHeader tabs={tabs} />, { wrapper });
  await expect.element(page.getByRole('link', { name: 'All Hands' })).toBeVisible();
  // Comes after the wait for a visible room, since an absence check would also pass while the list
  // is still loading.
  await expect.element(page.getByText('Leadership')).not.toBeInTheDocument();
  await page.getByRole('tab', { name: 'Courses' }).click();
  // The pattern can match several links, and the assertion needs a single element, hence first().
  await expect
    .element(page.getByRole('link', { name: /Service School|Safety at Sea/ }).first())
    .toBeVisible();
  await expect.element(page.getByRole('link', { name: 'All Hands' })).not.toBeInTheDocument();
});
