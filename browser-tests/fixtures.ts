import { copyFileSync, mkdirSync, rmSync } from 'node:fs';
import {
  type BrowserContext,
  type BrowserContextOptions,
  test as base,
  expect,
  type Locator,
  type Page,
} from '@playwright/test';
import type { ExecutionResult } from 'graphql';
import { builtClient } from '../platform/builtClient';
import { findMember, startSession } from '../platform/domains/members/sessions';
import { executeRequest } from '../platform/graphql';
import { startPlatform } from '../platform/server';
import { SAMPLE_FILE } from './makeSample';

/** The plug-in server's origin in the client's build. */
const PLUGIN_SERVER = 'https://plugins.taluvren.example';

type Platform = Awaited<ReturnType<typeof startPlatform>> & {
  /** Replaces the client with another build and removes the files of the previous one. */
  deploy: (folder: string) => void;
};

interface Fixtures {
  /** A separate organization for each test. */
  platform: Platform;
  /** Opens a browser context with the member signed in. A test can sign in several members. */
  signIn: (username: string, options?: BrowserContextOptions) => Promise<Page>;
  /** Console messages that this test allows. Any other warning or error fails it. */
  allowedConsoleMessages: RegExp[];
}

export const test = base.extend<Fixtures>({
  allowedConsoleMessages: [[], { option: true }],

  // biome-ignore lint/correctness/noEmptyPattern: the runner reads the fixtures that are needed from this pattern
  platform: async ({}, use, info) => {
    const folder = `.data/browser-tests/${info.testId}`;
    const file = `${folder}/organisation.db`;
    // Removes the data of a failed attempt, which the new copy would otherwise pick up.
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
    // The data of failed tests is kept for debugging.
    if (info.status === info.expectedStatus) rmSync(folder, { recursive: true });
  },

  baseURL: async ({ platform }, use) => use(platform.appOrigin),

  page: async ({ page, platform, allowedConsoleMessages }, use) => {
    const messages = collectConsoleMessages(page, allowedConsoleMessages);
    // The platform also stands in for the vendor's plug-in server.
    await page.route(`${PLUGIN_SERVER}/**`, async (route) => {
      const address = route.request().url().replace(PLUGIN_SERVER, platform.appOrigin);
      await route.fulfill({ response: await route.fetch({ url: address }) });
    });
    await use(page);
    expect(messages).toEqual([]);
    await letGo(page);
  },

  signIn: async ({ browser, platform, allowedConsoleMessages }, use) => {
    const messages: string[][] = [];
    const pages: Page[] = [];
    await use(async (username, options) => {
      const member = findMember(platform.database, username);
      if (!member) throw new Error(`Nobody is called ${username}`);
      const { sessionKey, sharedKey } = startSession(platform.database, member.id);
      const context = await browser.newContext({
        viewport: { width: 1400, height: 900 },
        baseURL: platform.appOrigin,
        ...options,
      });
      await context.addCookies([
        { name: 'session_key', value: sessionKey, url: platform.appOrigin },
        { name: 'shared_key', value: sharedKey, url: platform.appOrigin },
      ]);
      const page = await context.newPage();
      pages.push(page);
      messages.push(collectConsoleMessages(page, allowedConsoleMessages));
      return page;
    });
    for (const page of pages) {
      await letGo(page);
      await page.context().close();
    }
    expect(messages.flat()).toEqual([]);
  },
});

/** A request that is still intercepted when the test ends would make the next test fail. */
const letGo = (page: Page) => page.unrouteAll({ behavior: 'ignoreErrors' });

export { expect };

const idOf = ({ database }: Platform, sql: string, name: string) =>
  database.one<{ id: number }>(sql, name)?.id ?? 0;

/** The id of the room or chat with this name. */
export const findRoom = (platform: Platform, name: string) =>
  idOf(platform, 'SELECT id FROM rooms WHERE name = ?', name);

/** The id of the newest post with this title. */
export const findPost = (platform: Platform, title: string) =>
  idOf(platform, 'SELECT id FROM posts WHERE title = ? ORDER BY id DESC', title);

/** A member who acts through the API while the test shows another member's page. */
export function colleague(platform: Platform, username: string) {
  const { sessionKey, sharedKey } = startSession(
    platform.database,
    findMember(platform.database, username)?.id ?? 0,
  );
  const headers = { 'x-zelto-session-key': sessionKey, 'x-zelto-shared-key': sharedKey };
  const run = async (query: string, variables = {}) => {
    const { data, errors } = (await executeRequest(platform, headers, {
      query,
      variables,
    })) as ExecutionResult;
    if (errors) throw errors[0];
    return data as Record<string, { id: number }>;
  };
  /** Publishes a post in the room that every member belongs to. Returns its id. */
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

/** Publishes with the keyboard: while the composer's header folds, a mouse could miss the button. */
export const publishPost = (composer: Locator) =>
  composer.getByRole('button', { name: 'Publish' }).press('Enter');

/** Writes a comment on the open post. */
export async function comment(member: Page, text: string) {
  // A scrolled post has a second, floating button.
  await member
    .getByRole('button', { name: /^Comment(, \d+)?$/ })
    .first()
    .click();
  await member.getByRole('textbox', { name: 'Write a comment' }).fill(text);
  await member.getByRole('button', { name: 'Post comment' }).click();
}

/** Waits until the server has the complete text. Until then, a copy is kept on the device. */
export const allIsSaved = (member: Page) =>
  expect
    .poll(() =>
      member.evaluate(() => Object.keys(localStorage).filter((key) => key.startsWith('kept-draft'))),
    )
    .toEqual([]);

/** Enables the automatic sign-out, which is a setting of the tenant. */
export async function signOutIdleMembers(pages: BrowserContext | Page) {
  await pages.route('**/app_settings.json', async (route) => {
    const response = await route.fetch();
    const settings = await response.json();
    settings.app_settings.auto_logout = 1;
    await route.fulfill({ response, json: settings });
  });
}

/** The first post of the visible list. */
export const firstPost = (page: Page) => page.getByRole('list', { name: 'Posts' }).getByRole('link').first();

/**
 * While a new window opens, Playwright pauses the page that opened it. The browser then logs this for events of that
 * page.
 */
const HELD_BY_RUNNER = /The provided callback is no longer runnable/;

function collectConsoleMessages(page: Page, allowed: RegExp[]) {
  const messages: string[] = [];
  const note = (text: string) => {
    if (![HELD_BY_RUNNER, ...allowed].some((pattern) => pattern.test(text))) messages.push(text);
  };
  page.on('pageerror', (error) => note(error.stack ?? error.message));
  page.on('console', (message) => {
    if (message.type() === 'error' || message.type() === 'warning') note(message.text());
  });
  return messages;
}
