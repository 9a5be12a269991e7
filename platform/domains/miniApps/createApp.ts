/*
 * Turns the console's form into a stored mini app and the rooms that go with it. The input is
 * checked first, then the rooms are made or found, and the app's row is written last because it
 * holds the rooms' ids. The draft id ties repeated saves of one form together, so a second save
 * updates the first app.
 */
import { unzipSync } from 'fflate';
import { type Context, now, refuse } from '../../context';
import { makeSecret } from '../../secrets';
import type { Form } from '../forms/tables';
import { addMembers } from '../rooms/membership';
import { createRoom } from '../rooms/roomCreator';
import { firstBuildError } from './provider';
import type { CloudAccount, MiniApp } from './tables';

/** The console sends each option as "1" or "0". */
type Given = Record<string, unknown>;

/**
 * Creates an app with its databases and rooms. An uploaded file that can't be a site is rejected with a `file_error`.
 */
export async function createApp(given: Given, account: CloudAccount, context: Context) {
  const name = String(given.app_name ?? '').trim() || refuse('An app needs a name.');
  const type = given.type === 'zip_frontend' ? 'zip_frontend' : 'php';
  // Checked before anything is written, and returned as a value, so a bad file leaves neither
  // rooms nor an app behind.
  if (type === 'zip_frontend' && !(await isSite(given.zip_frontend)))
    return { file_error: 'The file has to be a zip with an index.html, or with one page, at its top level.' };

  const { database } = context;
  // Without a draft id, a fresh random one matches no earlier row, so such a save makes a new app.
  const draftId = String(given.draft_id ?? `_${makeSecret()}`);
  // If only the response to an earlier save was lost, the app exists already. The form may have changed since.
  const made = database.one<MiniApp>(
    'SELECT * FROM mini_apps WHERE account_id = ? AND draft_id = ?',
    account.id,
    draftId,
  );
  const wants = (wish: string) => given[`wants_${wish}`] === '1';
  const rooms = {
    ...(wants('support') && { help_desk: makeRoom(`${name} Help Desk`, 'help_desk', draftId, context) }),
    ...(wants('training') && { training: makeRoom(`${name} Training`, 'training', draftId, context) }),
    ...(wants('chat') && { chat: makeChat(`${name} Chat`, made, context) }),
  };
  // On a conflict, `build_started` and `endpoint` keep their values: saving again neither restarts
  // the build's clock nor moves the app. `deleted = 0` brings back an app whose deletion had
  // begun.
  const saved = database.one<MiniApp>(
    `INSERT INTO mini_apps (account_id, draft_id, name, type, endpoint, build_started, build_error, mysql_password,
       postgresql_password, rooms) VALUES (?, ?, ?, ?, '', ?, ?, ?, ?, ?)
     ON CONFLICT DO UPDATE SET name = excluded.name, type = excluded.type, build_error = excluded.build_error,
       mysql_password = excluded.mysql_password, postgresql_password = excluded.postgresql_password,
       rooms = excluded.rooms, deleted = 0 RETURNING *`,
    account.id,
    draftId,
    name,
    type,
    now(),
    firstBuildError(name),
    wants('mysql') ? makeSecret() : null,
    wants('postgresql') ? makeSecret() : null,
    JSON.stringify(rooms),
  );
  // The default endpoint contains the id, which is known only after the insert: app 7 gets
  // `app-7`. An endpoint that is already set stays.
  database.run("UPDATE mini_apps SET endpoint = 'app-' || id WHERE endpoint = ''");
  return { platform_app_id: saved?.id };
}

async function isSite(file: unknown) {
  if (!(file instanceof File)) return false;
  const pages: string[] = [];
  try {
    // Reads only the file names, so that a zip bomb isn't unpacked.
    unzipSync(new Uint8Array(await file.arrayBuffer()), {
      filter: ({ name }) => {
        // Only names without a slash count: `about.html` does, `docs/index.html` doesn't.
        if (/^[^/]+\.html$/i.test(name)) pages.push(name.toLowerCase());
        return false;
      },
    });
  } catch {
    return false;
  }
  return pages.length === 1 || pages.includes('index.html');
}

function makeRoom(name: string, formType: 'help_desk' | 'training', draftId: string, context: Context) {
  const sql =
    "SELECT * FROM forms WHERE type = ? AND status != 'deleted' AND permissions != 'system' ORDER BY id";
  const form = context.database.one<Form>(sql, formType) ?? refuse('No form was found for this room.');
  // The folder's id follows from the draft and the type, so saving draft `d1` again yields
  // `d1_help_desk` again.
  const folder = { folder_id: `${draftId}_${formType}`, name: form.name, form_id: form.id };
  const room = { name, folders: [folder], request_loop: formType === 'help_desk' };
  return createRoom(context, room).id;
}

function makeChat(name: string, made: MiniApp | undefined, context: Context) {
  const { database, viewer } = context;
  // The chat's id is read from the app saved earlier, so a repeated save renames that chat and
  // adds no second one.
  const { chat } = JSON.parse(made?.rooms ?? '{}') as { chat?: number };
  if (chat) {
    database.run('UPDATE rooms SET name = ? WHERE id = ?', name, chat);
    return chat;
  }
  const id = database.run("INSERT INTO rooms (name, type, is_private) VALUES (?, 'chat', 1)", name);
  addMembers(context, id, [viewer.id]);
  // Has to follow `addMembers`, since it updates the membership row of the viewer.
  database.run('UPDATE room_members SET is_admin = 1 WHERE room_id = ? AND member_id = ?', id, viewer.id);
  return id;
}
