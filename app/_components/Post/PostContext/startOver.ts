/*
 * Layers the member's edits over the values of the discarded record: what was edited wins, and
 * what was left alone is filled in from the record. The record's files are then taken out of the
 * attachments and the form values. The result has no `base`, so it counts as edits of a new post.
 */
import { has } from 'app/_components/Post/fieldTypes/FileAttachments/FileItem';
import { holdsFiles } from 'app/_components/Post/fieldTypes/FileAttachments/holdsFiles';
import { removeImage, toMarker } from 'app/_components/Post/fieldTypes/PostTextarea/imageSources';
import { readTags } from 'app/_components/Post/GlobalMentionAndHashtags/savedLists';
import { decodeEntities } from 'app/_helpers/decodeEntities';
import type { FormField } from 'app/graphql/hooks/forms/getForm';
import { mapValues } from 'es-toolkit';
import { toEditorFormat } from './comparator/compareFormFields';
import { savedMentionsOf } from './comparator/compareMentionsAndTags';
import { listFiles, type PostEdits } from './editableValues';
import { savedEntryOf } from './savedValueOf';
import type { SavedPost } from './types';
import { hasControl } from './validate';

/**
 * Turns the edits of a draft that was discarded on another device into a new draft, with everything that the member
 * sees except the files: they were discarded, too.
 */
export function startOver<Edits extends PostEdits>(
  edits: Edits,
  discarded: SavedPost,
  fields: readonly FormField[],
): Edits {
  const files = listFiles(discarded);
  const isDiscarded = has(files);
  // A list loses the discarded files, and a string loses the image of each one, found by its
  // marker. Other values, such as null, pass through.
  const withoutFiles = (value: unknown) => {
    if (Array.isArray(value)) return value.filter((file) => !isDiscarded(file));
    if (typeof value !== 'string') return value;
    return files.reduce((html, { id }) => removeImage(html, toMarker(id)), value);
  };
  const saved = fields
    .filter(({ name, type }) => !holdsFiles(type) && savedEntryOf(discarded, name)?.value !== undefined)
    .filter((field) => field.editable && hasControl(field, false))
    .map(({ name, type }) => [name, { value: toEditorFormat(type, savedEntryOf(discarded, name)?.value) }]);
  const { content } = edits;
  // `content` is spread after the saved title, mentions and tags, so a key that it has wins, even
  // with a null value. `form` and `attachments` come after the spread because they have to be
  // filtered, whichever side they come from.
  return {
    ...edits,
    content: {
      title: decodeEntities(discarded.content?.title),
      mentions: savedMentionsOf(discarded).join(','),
      tags: readTags(discarded.content),
      ...content,
      form: mapValues({ ...Object.fromEntries(saved), ...content.form }, ({ value }) => ({
        value: withoutFiles(value),
      })),
      attachments: content.attachments?.filter((file) => !isDiscarded(file)),
    },
    roomId: edits.roomId || discarded.room?.id || null,
    folderId: edits.folderId || discarded.folder?.id || null,
    base: null,
  };
}
