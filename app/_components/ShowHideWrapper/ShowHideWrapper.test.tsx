/*
 * Checks in a browser that a stored show and hide setting takes effect on an element that is
 * already rendered, and that the mutation is refused to a member who isn't an administrator. The
 * first test renders once and then changes the setting three times, so each step starts from the
 * result of the one before.
 */
import { SET_SHOW_HIDE_SETTING } from 'app/graphql/hooks/settings/mutations/useSetShowHideSetting';
import type { ShowHideSetting } from 'app/graphql/hooks/settings/showHideSetting';
import { GET_USER } from 'app/graphql/hooks/user/query/useUser';
import { test } from 'app/testing/organisation';
import { expect } from 'vitest';
import { render } from 'vitest-browser-react';
import { ShowHideWrapper } from '.';

test('an element is hidden and restyled while a member looks at it', async ({ organisation }) => {
  const greta = await organisation.signIn('greta');
  const { data } = await greta.client.query({ query: GET_USER });
  const user = { type: 'user', id: data?.getMySettings.id ?? 0 } as const;
  const decide = (value: ShowHideSetting) =>
    greta.client.mutate({
      mutation: SET_SHOW_HIDE_SETTING,
      variables: { input: { name: 'app-logo', value } },
    });

  const page = await render(
    <ShowHideWrapper id="app-logo">
      <p style={{ color: 'rgb(1, 2, 3)' }}>The logo</p>
    </ShowHideWrapper>,
    { wrapper: greta.wrapper },
  );
  const logo = page.getByText('The logo');
  await expect.element(logo).toHaveStyle({ color: 'rgb(1, 2, 3)' });

  await decide({ showExclude: [user] });
  await expect.element(logo).not.toBeInTheDocument();

  // The member is now both excluded and included. The inclusion wins, so the element returns, with
  // the custom CSS in place of its inline style.
  await decide({ showExclude: [user], showInclude: [user], customCSS: 'color: rgb(9, 9, 9); opacity: 0.5' });
  await expect.element(logo).toHaveStyle({ color: 'rgb(9, 9, 9)', opacity: '0.5' });

  await decide({ customCSS: '' });
  // The element has its own inline colour again. It sets no opacity, so that is back at the CSS
  // default of 1.
  await expect.element(logo).toHaveStyle({ color: 'rgb(1, 2, 3)', opacity: '1' });
});

test('only administrators can hide elements', async ({ organisation }) => {
  const ines = await organisation.colleague('ines');
  const input = { name: 'app-logo', value: { customCSS: 'display: none' } };
  await expect(ines.run(SET_SHOW_HIDE_SETTING, { input })).rejects.toThrow('Only administrators');
});
