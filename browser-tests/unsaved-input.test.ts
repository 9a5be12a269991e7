/*
 * Checks for several places in the app that unsaved input is protected when the member leaves. The
 * `PLACES` table describes how to edit, recognize, undo and leave each place, and the loop at the
 * end turns each entry into a test. Every way out is tried and cancelled in turn on the same edit,
 * then closing the tab, and finally leaving after the undo, when no question may appear.
 */
import type { Page } from '@playwright/test';
import { expect, firstPost, test } from './fixtures';

const button = (member: Page, name: string | RegExp) => member.getByRole('button', { name }).first();
/**
 * Only the start of the name is fixed, because the link's name can also contain the number of
 * unread posts.
 */
const toHome = (member: Page) => member.getByRole('navigation').getByRole('link', { name: /^Home/ }).click();
const goBack = (member: Page) => member.goBack();
const signOut = async (member: Page) => {
  await button(member, 'My account').click();
  await member.getByRole('menuitem', { name: 'Sign out' }).click();
};
/**
 * Takes the last match, unlike `button`, which takes the first.
 */
const close = (member: Page) => member.getByRole('button', { name: 'Close' }).last().click();

interface Place {
  path: string;
  edit: (member: Page) => Promise<unknown>;
  /** Something that is only there while the edit is. */
  edited: (member: Page) => ReturnType<Page['locator']>;
  undo: (member: Page) => Promise<unknown>;
  /**
   * Tried in this order. The first one is used again after the undo.
   */
  leave: ((member: Page) => Promise<unknown>)[];
}

const PLACES: Record<string, Place> = {
  'the menu editor': {
    path: '/menuEditor',
    edit: async (member) => {
      await button(member, 'New category').click();
      // The dialog's first field has the focus.
      await expect(member.getByRole('textbox', { name: 'Name' })).toBeFocused();
      // Keystrokes go to whatever has the focus, so typing before the field is focused would lose
      // the text.
      await member.keyboard.type('Pier Talk');
      await member.keyboard.press('Enter');
    },
    edited: (member) => member.getByRole('main').getByText('Pier Talk'),
    // Adding a category and deleting it again must count as no change.
    undo: async (member) => {
      const row = member.getByRole('main').getByRole('listitem').filter({ hasText: 'Pier Talk' });
      await row.hover();
      await row.getByRole('button', { name: 'Edit' }).click();
      await button(member, 'Delete').click();
    },
    leave: [toHome, goBack, (member) => button(member, 'Cancel').click()],
  },
  'the branding page': {
    path: '/branding',
    edit: (member) => member.getByRole('textbox', { name: 'Primary color' }).fill('#268fce'),
    edited: (member) => button(member, 'Preview'),
    // This has to be the color that the page opened with, or the input would still count as
    // changed.
    undo: (member) => member.getByRole('textbox', { name: 'Primary color' }).fill('#1f6f78'),
    leave: [toHome, goBack],
  },
  'the invite drawer': {
    path: '/',
    edit: async (member) => {
      await button(member, 'Invite').click();
      await member.getByPlaceholder('Email address').fill('ada@choir.example');
    },
    edited: (member) => member.locator('[value="ada@choir.example"]'),
    undo: (member) => member.getByPlaceholder('Email address').fill(''),
    leave: [close, (member) => button(member, 'New post').click(), signOut],
  },
  'a dialog with a ticked checkbox': {
    path: '/platform',
    edit: async (member) => {
      await button(member, 'Create App').click();
      await member.getByRole('checkbox', { name: 'Add MySQL Database' }).check();
    },
    // `checked` is part of the search, so the locator finds nothing once the box is unticked.
    edited: (member) => member.getByRole('checkbox', { name: 'Add MySQL Database', checked: true }),
    undo: (member) => member.getByRole('checkbox', { name: 'Add MySQL Database' }).uncheck(),
    leave: [close, goBack],
  },
};

for (const [name, { path, edit, edited, undo, leave }] of Object.entries(PLACES))
  test(`${name} asks before unsaved changes are lost, but not after they were undone`, async ({ signIn }) => {
    const member = await signIn('support');
    await member.goto('/');
    // The optional calls below do nothing if the router doesn't exist yet, so the app must have
    // started first.
    await firstPost(member).waitFor();
    // As a link does, so that Back stays in the app.
    await member.evaluate((address) => window.ZELTO?.appRouter?.navigate?.(address, { trigger: true }), path);
    await edit(member);
    const question = member.getByText('Unsaved Content');
    for (const go of leave) {
      await go(member);
      // Exactly one, so that a question asked twice fails as well.
      await expect(question).toHaveCount(1);
      await button(member, 'Cancel').click();
      await expect(question).toHaveCount(0);
      await expect(edited(member)).toBeVisible();
    }
    // The wait begins before `close`, which with `runBeforeUnload` doesn't wait for the page to
    // close. Dismissing the browser's dialog keeps the page open for the rest of the test.
    const reloadQuestion = member.waitForEvent('dialog');
    await member.close({ runBeforeUnload: true });
    await (await reloadQuestion).dismiss();
    await expect(edited(member)).toBeVisible();

    await undo(member);
    await leave[0]?.(member);
    await expect(edited(member)).toHaveCount(0);
    await expect(question).toHaveCount(0);
  });
