import { type Context, refuse } from '../../context';
import { fieldsOf, profileForm } from '../forms/records';
import { findUnknownNames, holdsFiles, storedValue } from '../forms/storedValues';
import { attachFiles, type FileInput, filesOf } from '../posts/attachFiles';
import { attachmentRecord } from '../posts/attachments';
import type { Member } from './tables';

interface Entry {
  name: string;
  value: unknown;
}

/** The values of the profile's fields, including the files attached to the profile. */
export function profileValues({ id, fields }: Member, context: Context): Record<string, Entry> {
  const files = fieldsOf(context.database, profileForm(context.database).id)
    .filter(holdsFiles)
    .map(({ name }) => {
      const value = filesOf(context, { profileId: id, field: name }).map((file) =>
        attachmentRecord(file, context),
      );
      return [name, { name, value }] as const;
    });
  const values = JSON.parse(fields) as Record<string, Entry>;
  for (const { name } of fieldsOf(context.database, profileForm(context.database).id).filter(isText)) {
    const entry = values[name];
    if (entry) values[name] = { name, value: withPictures(String(entry.value ?? ''), id, name, context) };
  }
  return { ...values, ...Object.fromEntries(files.filter(([, { value }]) => value.length > 0)) };
}

const isText = ({ type }: { type: string }) => type === 'textarea';

/** Unlike a post, a profile has no list of attachments, so the pictures in its texts get URLs signed for the reader. */
function withPictures(text: string, profileId: number, field: string, context: Context) {
  const files = filesOf(context, { profileId, field });
  return text.replace(/INLINE_IMAGE:(\d+)/g, (marker, id) => {
    const file = files.find((candidate) => candidate.id === Number(id));
    return file ? attachmentRecord(file, context).url : marker;
  });
}

/** The reverse of `withPictures`: signed URLs must not be stored. The pictures are attached to the profile. */
function keepPictures(text: string, profileId: number, field: string, context: Context) {
  const kept = text.replace(/[^"\s<>]*\/v2\/attachments\/(\d+)\/[^"\s<>]*/g, 'INLINE_IMAGE:$1');
  const ids = new Set(Array.from(kept.matchAll(/INLINE_IMAGE:(\d+)/g), ([, id]) => Number(id)));
  attachFiles(
    context,
    { profileId, field },
    [...ids].map((id) => ({ id, inline: true })),
  );
  return kept;
}

/** Saves the changed values, which profile editors send by field name. */
export function saveProfileValues(
  context: Context,
  { id, fields }: Member,
  changes: Record<string, unknown>,
) {
  const { database } = context;
  const values = JSON.parse(fields) as Record<string, Entry>;
  for (const field of fieldsOf(database, profileForm(database).id)) {
    const { name } = field;
    if (!(name in changes)) continue;
    if (isText(field))
      values[name] = { name, value: keepPictures(String(changes[name] ?? ''), id, name, context) };
    else if (holdsFiles(field))
      attachFiles(context, { profileId: id, field: name }, changes[name] as FileInput[]);
    else {
      const [stranger] = field.type === 'mention' ? findUnknownNames(context, changes[name]) : [];
      if (stranger) refuse(`No one here is named “${stranger}”.`);
      values[name] = { name, value: storedValue(context, field, changes[name]) };
    }
  }
  database.run('UPDATE members SET fields = ? WHERE id = ?', JSON.stringify(values), id);
}
