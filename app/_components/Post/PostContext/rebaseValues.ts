import {
  type FileItem,
  translateFileIntoFileItem,
} from 'app/_components/Post/fieldTypes/FileAttachments/FileItem';
import { mergeFileItems } from 'app/_components/Post/fieldTypes/FileAttachments/mergeFileItems';
import { readTags } from 'app/_components/Post/GlobalMentionAndHashtags/savedLists';
import { savedMentionsOf } from './comparator/compareMentionsAndTags';
import { joinParts } from './joinParts';
import { joinPickedRecords, joinPicks } from './joinPicks';
import { savedValueOf } from './savedValueOf';
import type { PostContent, SavedPost } from './types';

/**
 * Merges what other members or tabs have changed into the edited values. Lists of files, members and hashtags are
 * saved as a whole, and so are values with several parts, such as events: without this, the next save would undo
 * those changes.
 */
export function rebaseValues(content: PostContent, before: SavedPost, now: SavedPost): PostContent {
  const merge = (edited: readonly FileItem[], old: unknown, recent: unknown) => {
    const merged = mergeFileItems({
      before: translateFileIntoFileItem(old),
      edited,
      now: translateFileIntoFileItem(recent),
      // Nobody else can have removed a file that isn't published yet.
      isOwn: ({ saved }) => Boolean(saved?.draft),
    });
    const isSame =
      merged.length === edited.length && merged.every(({ id }, index) => id === edited[index]?.id);
    return isSame ? edited : merged;
  };

  const changes: PostContent = {};
  const { attachments, mentions, tags } = content;
  const change = <Name extends keyof PostContent>(name: Name, value: PostContent[Name]) => {
    if (value !== content[name]) changes[name] = value;
  };
  if (attachments)
    change('attachments', merge(attachments, before.content?.attachments, now.content?.attachments));
  if (mentions !== undefined)
    change('mentions', joinPicks(mentions, savedMentionsOf(before), savedMentionsOf(now)));
  if (tags !== undefined)
    change('tags', joinPicks(tags, readTags(before.content), readTags(now.content)) || []);
  for (const [name, { value }] of Object.entries(content.form ?? {})) {
    const [old, recent] = [savedValueOf(before, name), savedValueOf(now, name)];
    const joined = isFileList(value)
      ? merge(value, old, recent)
      : typeof value === 'string'
        ? joinPickedRecords(value, old, recent)
        : joinParts(value, old, recent);
    if (joined !== value) changes.form = { ...(changes.form ?? content.form), [name]: { value: joined } };
  }
  return Object.keys(changes).length > 0 ? { ...content, ...changes } : content;
}

const isFileList = (value: unknown): value is FileItem[] =>
  Array.isArray(value) && value.length > 0 && value.every((item) => item?.saved);
