/*
 * Checks in a browser that the invitation drawer recovers when the server acts on a request but
 * its response never arrives.
 */
import { DrawerContextProvider } from 'app/navigation/DrawerContextProvider';
import { test } from 'app/testing/organisation';
import { simulateFaults } from 'app/testing/simulateFaults';
import { expect } from 'vitest';
import { render } from 'vitest-browser-react';
import { InviteUsers } from './InviteUsers';

test("a person whose invitation was sent can't be invited again although the response was lost", async ({
  organisation,
}) => {
  const { wrapper } = await organisation.signIn('greta');
  const page = await render(
    <DrawerContextProvider>
      <InviteUsers />
    </DrawerContextProvider>,
    { wrapper },
  );
  await page.getByPlaceholder('Email address').fill('pia@fresh.example');
  // Switched on only after signing in and typing, so those steps run without faults being set up.
  simulateFaults({ outcomeOf: () => 'unanswered' });
  await page.getByRole('button', { name: 'Send invites' }).click();
  // This is the address field's message for an existing member, so the drawer must have learnt
  // that the invitation took effect.
  await expect.element(page.getByText('already belongs to a member')).toBeVisible();
  // The only row now holds an address that can't be invited, which leaves nothing to send.
  await expect.element(page.getByRole('button', { name: 'Send invites' })).toBeDisabled();
});
