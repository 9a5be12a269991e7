import { onSessionChange } from 'app/_helpers/auth/sessionChange';
import { request } from 'app/_helpers/request';
import { zelto } from 'app/_helpers/zelto';

/** Where the server has the record of a room, and which property holds its name. */
const Loop = { path: /loops\/(\d+)\/posts/, apiPath: (id: string) => `/loops/${id}`, name: 'name' };
const Profile = {
  path: /members\/(\d+)\/profiles/,
  apiPath: (id: string) => `/members/${id}/profiles`,
  name: 'display_user_name',
};

/** Names that were fetched because external scripts didn't have the record, by URL. */
const fetched = new Map<string, unknown>();
onSessionChange(() => fetched.clear());

/** The name of the room or member that a path leads to, from the records of external scripts. */
export function nameOfPath(path: string) {
  const { loops, profiles } = zelto();
  const [model, records] = Loop.path.test(path) ? [Loop, loops] : [Profile, profiles];
  const id = model.path.exec(path)?.[1];
  if (!id || !records) return undefined;
  const record = records.get(id);
  if (record) return record.get(model.name);
  const apiPath = model.apiPath(id);
  // The response comes too late for this text, but in time for the next one.
  if (!fetched.has(apiPath)) {
    fetched.set(apiPath, undefined);
    request<Record<string, unknown>>(apiPath).then(
      (fields) => fetched.set(apiPath, fields[model.name]),
      () => fetched.delete(apiPath),
    );
  }
  return fetched.get(apiPath);
}
