import type { Context } from '../../context';
import { fieldsOf, profileForm } from '../forms/records';
import { holdsFiles, storedValue } from '../forms/storedValues';
import { attachmentRecord } from '../posts/attachments';
import { attachFiles, type FileInput, filesOf } from '../posts/filing';
import type { Member } from './tables';

interface Entry {
  name: string;
  value: unknown;
}

/** The values of the profile's fields, with the files that hang on the profile. */
export function profileValues({ id, fields }: Member, context: Context): Record<string, Entry> {
  const files = fieldsOf(context.database, profileForm(context.database).id)
    .filter(holdsFiles)
    .map(({ name }) => {
      const value = filesOf(context, { profileId: id, field: name }).map((file) =>
        attachmentRecord(file, context),
      );
      return [name, { name, value }] as const;
    });
  return { ...JSON.parse(fields), ...Object.fromEntries(files.filter(([, { value }]) => value.length > 0)) };
}

/** Takes over the changed values, by field name, as the profile's editors write them. */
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
    if (holdsFiles(field)) attachFiles(context, { profileId: id, field: name }, changes[name] as FileInput[]);
    else values[name] = { name, value: storedValue(context, field, changes[name]) };
  }
  database.run('UPDATE members SET fields = ? WHERE id = ?', JSON.stringify(values), id);
}
