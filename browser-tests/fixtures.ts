import { copyFileSync, mkdirSync, rmSync } from 'node:fs';
import {
  type BrowserContext,
  type BrowserContextOptions,
  test as base,
  expect,
  type Page,
} from '@playwright/test';
import type { ExecutionResult } from 'graphql';
import { builtClient } from '../platform/builtClient';
import { findMember, startSession } from '../platform/domains/members/sessions';
import { answer } from '../platform/graphql';
import { startPlatform } from '../platform/server';
import { SAMPLE_FILE } from './makeSample';

/** As the client is built. */
const PLUGIN_SERVER = 'https://plugins.taluvren.example';

type Platform = Awaited<ReturnType<typeof startPlatform>> & {
  /** From now on there is another version of the client, and no file of the one before. */
  deploy: (folder: string) => void;
};

interface Fixtures {
  /** An organisation of this test's own. */
  platform: Platform;
  /** Opens a signed-in member's browser; several members can meet in one test. */
  signIn: (username: string, options?: BrowserContextOptions) => Promise<Page>;
  /** What pages may complain about in this test; any other warning or error in a console fails it. */
  allowedComplaints: RegExp[];
}

export const test = base.extend<Fixtures>({
  allowedComplaints: [[], { option: true }],

  // biome-ignore lint/correctness/noEmptyPattern: the runner reads the fixtures that are needed from this pattern
  platform: async ({}, use, info) => {
    const folder = `.data/browser-tests/${info.testId}`;
    const file = `${folder}/organisation.db`;
    // What a failed attempt has written would come to life again in the new copy.
    rmSync(folder, { recursive: true, force: true });
    mkdirSync(folder, { recursive: true });
    copyFileSync(SAMPLE_FILE, file);
    let client = builtClient();
    const platform = await startPlatform({ file, port: 0, client: (...request) => client(...request) });
    const deploy = (folder: string) => {
      client = builtClient(folder);
    };
    await use({ ...platform, deploy });
    await platform.close();
    // One whose test has failed can still be looked at.
    if (info.status === info.expectedStatus) rmSync(folder, { recursive: true });
  },

  baseURL: async ({ platform }, use) => use(platform.address),

  page: async ({ page, platform, allowedComplaints }, use) => {
    const complaints = collectComplaints(page, allowedComplaints);
    // The platform answers for the maker's server too.
    await page.route(`${PLUGIN_SERVER}/**`, async (route) => {
      const address = route.request().url().replace(PLUGIN_SERVER, platform.address);
      await route.fulfill({ response: await route.fetch({ url: address }) });
    });
    await use(page);
    expect(complaints).toEqual([]);
    await letGo(page);
  },

  signIn: async ({ browser, platform, allowedComplaints }, use) => {
    const complaints: string[][] = [];
    const pages: Page[] = [];
    await use(async (username, options) => {
      const member = findMember(platform.database, username);
      if (!member) throw new Error(`Nobody is called ${username}`);
      const { sessionKey, sharedKey } = startSession(platform.database, member.id);
      const context = await browser.newContext({
        viewport: { width: 1400, height: 900 },
        baseURL: platform.address,
        ...options,
      });
      await context.addCookies([
        { name: 'session_key', value: sessionKey, url: platform.address },
        { name: 'shared_key', value: sharedKey, url: platform.address },
      ]);
      const page = await context.newPage();
      pages.push(page);
      complaints.push(collectComplaints(page, allowedComplaints));
      return page;
    });
    for (const page of pages) {
      await letGo(page);
      await page.context().close();
    }
    expect(complaints.flat()).toEqual([]);
  },
});

/** A request that a test has in its hands as it ends would else fail the next test. */
const letGo = (page: Page) => page.unrouteAll({ behavior: 'ignoreErrors' });

export { expect };

/** A colleague who does something while the test looks at another member's page. */
export function colleague(platform: Platform, username: string) {
  const { sessionKey, sharedKey } = startSession(
    platform.database,
    findMember(platform.database, username)?.id ?? 0,
  );
  const headers = { 'x-zelto-session-key': sessionKey, 'x-zelto-shared-key': sharedKey };
  const run = async (query: string, variables = {}) => {
    const { data, errors } = (await answer(platform, headers, { query, variables })) as ExecutionResult;
    if (errors) throw errors[0];
    return data as Record<string, { id: number }>;
  };
  /** Publishes a post in the room that everybody is in; answers its id. */
  const publish = async (title: string) => {
    const { createPostDraft } = await run(
      'mutation ($title: String!) { createPostDraft(input: { folderId: 1, content: { title: $title } }) { id } }',
      { title },
    );
    const postId = createPostDraft?.id ?? 0;
    await run('mutation ($postId: Int!) { publishPost(input: { postId: $postId }) { id } }', { postId });
    return postId;
  };
  const comment = async (postId: number, body: string) => {
    const { createPostCommentDraft } = await run(
      'mutation ($input: CreateCommentInput!) { createPostCommentDraft(input: $input) { id } }',
      { input: { postId, content: { body } } },
    );
    await run('mutation ($input: UpdateCommentInput!) { publishPostComment(input: $input) { id } }', {
      input: { commentId: createPostCommentDraft?.id },
    });
  };
  return { run, publish, comment };
}

/** Writes a comment below the open post. */
export async function comment(member: Page, text: string) {
  // Another one floats at the corner of a post that is scrolled down.
  await member
    .getByRole('button', { name: /^Comment(, \d+)?$/ })
    .first()
    .click();
  await member.getByRole('textbox', { name: 'Write a comment' }).fill(text);
  await member.getByRole('button', { name: 'Post comment' }).click();
}

/** The page has heard that the server has every word; until then the device keeps them, too. */
export const allIsSaved = (member: Page) =>
  expect
    .poll(() =>
      member.evaluate(() => Object.keys(localStorage).filter((key) => key.startsWith('kept-draft'))),
    )
    .toEqual([]);

/** As some tenants want it. */
export async function signOutIdleMembers(pages: BrowserContext | Page) {
  await pages.route('**/app_settings.json', async (route) => {
    const response = await route.fetch();
    const settings = await response.json();
    settings.app_settings.auto_logout = 1;
    await route.fulfill({ response, json: settings });
  });
}

/** The topmost post of the list on screen. */
export const firstPost = (page: Page) => page.getByRole('list', { name: 'Posts' }).getByRole('link').first();

/** While a window opens, the runner holds the page that opens it; of an event that comes then, the browser says this. */
const HELD_BY_RUNNER = /The provided callback is no longer runnable/;

function collectComplaints(page: Page, allowed: RegExp[]) {
  const complaints: string[] = [];
  const note = (text: string) => {
    if (![HELD_BY_RUNNER, ...allowed].some((pattern) => pattern.test(text))) complaints.push(text);
  };
  page.on('pageerror', (error) => note(error.stack ?? error.message));
  page.on('console', (message) => {
    if (message.type() === 'error' || message.type() === 'warning') note(message.text());
  });
  return complaints;
}
