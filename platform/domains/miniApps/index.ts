/*
 * Serves the console's requests about cloud accounts and the mini apps in them. Handlers run
 * inside `forMembers`, and check the viewer's rights before they read or change an app. Connecting
 * an account needs an administrator, while work on apps needs a right to the account in the path.
 * Routes for a single app go through `onApp`, which loads the account and the app and hands both
 * to the handler. Changes that members can see are passed on to `saveMemberView` or `deleteApp`,
 * which also update the menu.
 */
import type { Hono, Context as RestContext } from 'hono';
import { type Context, now, type Platform, refuse } from '../../context';
import type { Domain } from '../../domain';
import { forMembers } from '../../rest';
import { addUploadedPicture } from '../members/pictures';
import type { Group } from '../members/tables';
import { createApp } from './createApp';
import { deleteApp, displayOf, saveMemberView } from './memberView';
import { isGone, statusOf, tasksOf, verify } from './provider';
import { appRecord, metadataOf } from './records';
import { isManager, readHolders, requireAccount, requireAdministrator } from './rights';
import type { CloudAccount, MiniApp } from './tables';

/**
 * The body of both account requests. Nothing in it is guaranteed to be there, so the handlers fill
 * in empty defaults and let the checks refuse those.
 */
interface GivenAccount {
  draft_id?: string;
  key?: string;
  secret?: string;
  name?: string;
  domain?: string;
  manage_account?: Parameters<typeof readHolders>[0];
  manage_mini_apps?: Parameters<typeof readHolders>[0];
}

function pageOf<Row>(rows: Row[], request: RestContext) {
  // Query values are text and have to become numbers before they are added: offset 200 and limit
  // 200 give rows 200 to 399, whereas joined as text they would make 200200.
  const { limit = '200', offset = '0' } = request.req.query();
  return rows.slice(Number(offset), Number(offset) + Number(limit));
}

/** The tenant's own mini apps, which run in its accounts at a cloud provider. */
function routes(app: Hono, platform: Platform) {
  app.post(
    '/verify_aws/1/platform.json',
    forMembers(platform, async (request, context) => {
      requireAdministrator(context);
      const { key = '', secret = '' } = await request.req.json<GivenAccount>();
      // A rejected key is an ordinary answer here, with `error` set; only saving the account turns
      // it into a refusal.
      return verify(key, secret);
    }),
  );

  app.get(
    '/accounts/1/platform.json',
    forMembers(platform, (request, context) => {
      const all = context.database.all<CloudAccount>('SELECT * FROM cloud_accounts ORDER BY id');
      const accounts = all.filter((account) => isManager(context, account));
      // Somebody without any account is refused unless they are an administrator, who gets an
      // empty list and can connect the first one.
      if (accounts.length === 0) requireAdministrator(context);
      return {
        accounts: pageOf(accounts, request).map(({ id, name }) => ({
          platform_account_id: id,
          account_name: name,
        })),
      };
    }),
  );

  app.post(
    '/accounts/1/platform.json',
    forMembers(platform, async (request, context) => {
      requireAdministrator(context);
      const given = await request.req.json<GivenAccount>();
      const { key = '', secret = '', name = '', domain = '' } = given;
      // The key is verified again on saving, because the chosen domain has to be among those that
      // it yields. Key and secret serve only this check and aren't stored in the row.
      const { domains, error } = verify(key, secret);
      if (error) refuse(error);
      if (!name.trim()) refuse('An account needs a name.');
      if (!domains.some(({ value }) => value === domain)) refuse('This domain isn’t the account’s.');
      // On a conflict `creator_id` stays as it was, and with it the access that `isManager` grants
      // to the creator.
      const saved = context.database.one<CloudAccount>(
        `INSERT INTO cloud_accounts (name, domain, creator_id, managers, app_managers, draft_id)
         VALUES (?, ?, ?, ?, ?, ?)
         ON CONFLICT DO UPDATE SET name = excluded.name, domain = excluded.domain, managers = excluded.managers,
           app_managers = excluded.app_managers RETURNING *`,
        name.trim(),
        domain,
        context.viewer.id,
        readHolders(given.manage_account),
        readHolders(given.manage_mini_apps),
        given.draft_id ?? null,
      );
      return { platform_account_id: saved?.id };
    }),
  );

  app.get(
    '/apps/:account{[0-9]+}/platform.json',
    forMembers(platform, (request, context) => {
      const account = requireAccount(context, Number(request.req.param('account')));
      const apps = context.database
        .all<MiniApp>('SELECT * FROM mini_apps WHERE account_id = ? ORDER BY id', account.id)
        .filter((miniApp) => !isGone(miniApp));
      return { apps: pageOf(apps, request).map((miniApp) => appRecord(miniApp, account, context)) };
    }),
  );

  app.post(
    '/apps/:account{[0-9]+}/platform.json',
    forMembers(platform, async (request, context) => {
      const account = requireAccount(context, Number(request.req.param('account')));
      return createApp(await request.req.parseBody(), account, context);
    }),
  );

  // Registers a route for one app, such as `/apps/5/platform/12.json` for app 12 in account 5. The
  // handler gets rows that were read before it ran, so after an update it has to pass on new
  // values itself.
  const onApp = (
    method: 'DELETE' | 'GET' | 'POST' | 'PUT',
    path: string,
    handler: (
      target: { miniApp: MiniApp; account: CloudAccount },
      context: Context,
      request: RestContext,
    ) => unknown,
  ) =>
    app.on(
      method,
      `/${path}/:account{[0-9]+}/platform/:file{[0-9]+\\.json}`,
      forMembers(platform, async (request, context) => {
        const account = requireAccount(context, Number(request.req.param('account')));
        // `parseInt` stops at the dot, so `12.json` gives 12. The account is part of the condition
        // because the rights were checked for that account only: an app of another account isn't
        // found.
        const miniApp = context.database.one<MiniApp>(
          'SELECT * FROM mini_apps WHERE id = ? AND account_id = ?',
          Number.parseInt(request.req.param('file') ?? '', 10),
          account.id,
        );
        if (!miniApp || isGone(miniApp)) return refuse('This app no longer exists.');
        // While its resources are being removed, an app can still be looked at but no longer
        // changed.
        if (miniApp.deleted && method !== 'GET') refuse('This app is being deleted.');
        // A handler that returns nothing reports success; one that returns a value answers with
        // that value.
        return (await handler({ miniApp, account }, context, request)) ?? { success: true };
      }),
    );

  onApp('GET', 'apps', ({ miniApp, account }, context) => ({
    app: {
      tasks: tasksOf(miniApp),
      metadata: metadataOf(miniApp, account, context),
      plugin_details: [displayOf(miniApp, context)].flatMap((display) =>
        display ? [{ custom_config_code: display }] : [],
      ),
    },
  }));

  onApp('DELETE', 'apps', ({ miniApp }, context) => deleteApp(miniApp, context));

  onApp('PUT', 'process_app_creation', ({ miniApp }, { database }) => {
    // Builds again: the new start time takes the status back to `creating`, and without the error
    // the build ends as `ready`.
    const sql = "UPDATE mini_apps SET build_started = ?, build_error = '' WHERE id = ?";
    database.run(sql, now(), miniApp.id);
  });

  onApp('PUT', 'deploy_service', ({ miniApp }, { database }, request) => {
    if (statusOf(miniApp) !== 'ready') refuse('This app isn’t ready yet.');
    // `tasks_before` is what `tasksOf` reports as running until the change is through. If a start
    // from 0 is stopped after 3 of its 6 seconds, still 0 tasks run, so 0 is stored. An app whose
    // tasks were never changed has no count and starts from 0 as well.
    database.run(
      'UPDATE mini_apps SET desired_tasks = ?, tasks_before = ?, tasks_changed = ? WHERE id = ?',
      request.req.query('task_count') === '0' ? 0 : 1,
      tasksOf(miniApp).runningCount ?? 0,
      now(),
      miniApp.id,
    );
  });

  onApp('POST', 'set_app_endpoint', async ({ miniApp, account }, context, request) => {
    const given = await request.req.json<{ app_endpoint?: string }>();
    // Slashes at the ends are removed, so `/shop/cart/` becomes `shop/cart`. An empty endpoint or
    // an empty part, as in `a//b`, fails the pattern below.
    const endpoint = (given.app_endpoint ?? '').replace(/^\/+|\/+$/g, '');
    if (!/^[\w-]+(\/[\w-]+)*$/.test(endpoint))
      refuse('An endpoint consists of letters, digits, hyphens and slashes.');
    // The app itself is left out, so that saving an unchanged endpoint works, and deleted apps
    // don't block theirs.
    const sql = 'SELECT 1 FROM mini_apps WHERE account_id = ? AND endpoint = ? AND id != ? AND NOT deleted';
    if (context.database.one(sql, account.id, endpoint, miniApp.id)) refuse('Another app has this endpoint.');
    context.database.run('UPDATE mini_apps SET endpoint = ? WHERE id = ?', endpoint, miniApp.id);
    // The plug-in stores the full address, so it has to be rewritten. `miniApp` still has the old
    // endpoint, hence the copy with the new one.
    if (miniApp.plugin_id) saveMemberView({ ...miniApp, endpoint }, account, context);
  });

  onApp('POST', 'add_mini_app_permission', async ({ miniApp, account }, context, request) => {
    const { group_ids: ids = [] } = await request.req.json<{ group_ids?: number[] }>();
    const groups = ids.map((id) => context.database.one<Group>('SELECT * FROM groups WHERE id = ?', id));
    // One unknown id refuses the whole request before anything is saved. An empty list passes and
    // takes the app away from all its groups.
    if (groups.includes(undefined)) refuse('One of these groups no longer exists.');
    saveMemberView(miniApp, account, context, { groupIds: ids });
  });

  onApp('POST', 'miniapp_information', async ({ miniApp, account }, context, request) => {
    const { title = '', iconUrl = '', screenType = 'wide', icon } = await request.req.parseBody();
    const iconAddress =
      icon instanceof File ? await addUploadedPicture(context.database, icon) : String(iconUrl);
    const display = { title: String(title), iconUrl: iconAddress, screenType: String(screenType) };
    saveMemberView(miniApp, account, context, { display });
  });
}

export const miniApps: Domain = { routes };
