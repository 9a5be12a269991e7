import { type FileItem, isCoverFile } from 'app/_components/Post/fieldTypes/FileAttachments/FileItem';
import { readTags } from 'app/_components/Post/GlobalMentionAndHashtags/savedLists';
import { decodeEntities } from 'app/_helpers/decodeEntities';
import { isEqual, omit } from 'es-toolkit';
import { haveFilesChanged } from './comparator/compareAttachments';
import { savedMentionsOf } from './comparator/compareMentionsAndTags';
import { isOutside, normalizeEmail } from './comparator/comparePrivatePostRecipients';
import { savedEntryOf, savedValueOf } from './savedValueOf';
import type { EditorState, PostContent, SavedPost } from './types';
import { choice, files, type Kind, kindOfField, picks, place, recipients, text } from './valueKinds';

/** The member's edits, in the editor or in the queue, with the post that they are based on. */
export type PostEdits = Pick<EditorState, 'content' | 'base'> &
  Partial<{
    [Key in 'roomId' | 'folderId' | 'recipientUserIds' | 'recipientEmails']: EditorState[Key] | null;
  }>;

/** A value of a post that is merged on its own. */
export interface EditableValue {
  /** The name of its input. */
  name: string;
  kind: Kind<unknown>;
  /** Returns undefined if the member hasn't edited the value. */
  get: (edits: PostEdits) => unknown;
  /** With undefined, the edit is removed. */
  set: <Edits extends PostEdits>(edits: Edits, value: unknown) => Edits;
  read: (post: SavedPost) => unknown;
}

/** The name of the title's input. Inputs of the form have their field's name. */
export const TITLE = 'title';

/** Lists the edited values. The other posts and edits that they are compared with help to recognize their kinds. */
export function listValues(edits: PostEdits, posts: readonly SavedPost[]): EditableValue[] {
  const fields = Object.keys(edits.content.form ?? {}).map((name) => formField(name, edits, posts));
  return [...CONTENT, roomAndFolder, recipientsAmong(posts), ...fields].filter(
    ({ get }) => get(edits) !== undefined,
  );
}

const contentValue = <Value>(
  name: Exclude<keyof PostContent, 'form'>,
  kind: Kind<Value>,
  read: EditableValue['read'],
): EditableValue => ({
  name,
  kind: kind as Kind<unknown>,
  get: ({ content }) => content[name],
  set: (edits, value) => ({ ...edits, content: replace(edits.content, name, value) }),
  read,
});

const CONTENT = [
  contentValue(TITLE, text, ({ content }) => decodeEntities(content?.title)),
  contentValue('attachments', files, ({ content }) => content?.attachments),
  contentValue('coverAttachmentId', choice, (post) => findCover(post)),
  contentValue('mentions', picks, savedMentionsOf),
  contentValue('tags', picks, ({ content }) => readTags(content)),
];

/** All files of a post, including those with a field of their own. */
export function listFiles({ content }: SavedPost) {
  const fields = Object.values((content?.form ?? {}) as Record<string, { value?: unknown }>);
  const lists = [content?.attachments, ...fields.map(({ value }) => value)];
  return files.fromSaved(lists.flatMap((list) => (Array.isArray(list) ? list : [])));
}

/** The id of the file that is the post's cover. */
export const findCover = (post: SavedPost) =>
  listFiles(post).find(({ saved }) => saved && isCoverFile(saved, post.content?.coverUrl))?.id;

function formField(name: string, edits: PostEdits, posts: readonly SavedPost[]): EditableValue {
  const get: EditableValue['get'] = ({ content }) => content.form?.[name]?.value;
  const read = (post: SavedPost) => savedValueOf(post, name);
  return {
    name,
    kind: kindOfField(get(edits), posts.map(read)),
    get,
    set: (previous, value) => {
      const form = replace(previous.content.form ?? {}, name, value === undefined ? undefined : { value });
      return { ...previous, content: { ...previous.content, form } };
    },
    read,
  };
}

/** The room with the folder. Without a choice by the member, the editor has no id for them. */
const roomAndFolder: EditableValue = {
  name: 'place',
  kind: place as Kind<unknown>,
  get: ({ roomId, folderId, base }) => {
    if (!roomId && !folderId) return undefined;
    const isSameRoom = !roomId || roomId === base?.room?.id;
    return [roomId || base?.room?.id, folderId || (isSameRoom ? base?.folder?.id : undefined)];
  },
  set: (edits, value) => {
    const [roomId = null, folderId = null] = (value ?? []) as (number | undefined)[];
    return { ...edits, roomId: edits.roomId && roomId, folderId: edits.folderId && folderId };
  },
  read: ({ room, folder }) => [room?.id, folder?.id],
};

/** The recipients of a private post: members by id, others by email address, which the server may replace. */
function recipientsAmong(posts: readonly SavedPost[]): EditableValue {
  const members = posts
    .flatMap(({ privatePostRecipients = [] }) => privatePostRecipients)
    .filter((person) => !isOutside(person));
  const toId = (email: string) =>
    members.find((person) => normalizeEmail(person.email) === normalizeEmail(email))?.id ??
    normalizeEmail(email);
  /** The server may add the author. */
  const isOther = (recipient: number | string) => posts.every(({ user }) => user?.id !== recipient);
  return {
    name: 'recipients',
    kind: recipients as Kind<unknown>,
    get: ({ recipientUserIds, recipientEmails }) =>
      recipientUserIds || recipientEmails
        ? [...(recipientUserIds ?? []), ...(recipientEmails ?? []).map(toId)].filter(isOther)
        : undefined,
    set: (edits, value) => {
      const list = value as (number | string)[] | undefined;
      return {
        ...edits,
        recipientUserIds: list?.filter((recipient) => typeof recipient === 'number'),
        recipientEmails: list?.filter((recipient) => typeof recipient === 'string'),
      };
    },
    read: ({ privatePostRecipients = [] }) =>
      privatePostRecipients
        .map((person) => (isOutside(person) ? toId(String(person.email)) : person.id))
        .filter(isOther),
  };
}

/** What a new post is based on. */
export const NOTHING: SavedPost = { id: 0, room: null, folder: null, privatePostRecipients: [] };

export function isMissing({ kind, read }: EditableValue, post: SavedPost) {
  const value = kind.fromSaved(read(post));
  return isEqual(value, kind.fromSaved(read(NOTHING))) || (Array.isArray(value) && value.includes(undefined));
}

/** Whether the record doesn't contain the text at all, for example since its field was renamed. Nobody has changed it. */
export const lacksText = ({ kind, name }: EditableValue, post: SavedPost) =>
  kind === text && (name === TITLE ? post.content?.title : savedEntryOf(post, name)) === undefined;

/** Whether the response to a save lacks a value that was sent. Some servers leave values out. */
export const isIncomplete = (response: SavedPost, sent: PostEdits) =>
  listValues(sent, [response]).some(
    (value) =>
      isMissing(value, response) &&
      !isEqual(value.kind.fromEditor(value.get(sent)), value.kind.fromSaved(value.read(response))),
  );

const replace = <Values extends object>(values: Values, name: string, value: unknown) =>
  (value === undefined ? omit(values, [name as keyof Values]) : { ...values, [name]: value }) as Values;

/**
 * Leaves out what equals the base, so that a save can't undo what is changed elsewhere at the same time. Returns
 * undefined if nothing is left.
 */
export function pickChanges<Edits extends PostEdits>(edits: Edits): Edits | undefined {
  const { base } = edits;
  if (!base) return edits;
  const unchanged = listValues(edits, [base]).filter(({ kind, get, read }) =>
    kind === files
      ? !haveFilesChanged(get(edits) as FileItem[], read(base))
      : isEqual(kind.fromEditor(get(edits)), kind.fromSaved(read(base))),
  );
  if (unchanged.length === listValues(edits, [base]).length) return undefined;
  return unchanged.reduce((previous, { set }) => set(previous, undefined), edits);
}
