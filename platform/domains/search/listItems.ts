/*
 * Builds the rows of the search results for posts, members and rooms. Each row carries a
 * listItemType, by which a client can tell the three kinds apart.
 */
import type { Context } from '../../context';
import { emailText, memberRecord } from '../members/records';
import type { Member } from '../members/tables';
import { postRecord } from '../posts/records';
import { requirePost } from '../posts/rights';
import type { Room } from '../rooms/tables';

/* The rows of the search results. The field is plain JSON without sub-selections, so all values are resolved here. */

function read<Value>(value: Value | (() => Value)) {
  // Fields of a record may be plain values or functions that compute them on demand. Without this
  // step a function would end up in the JSON, where it is lost.
  return value instanceof Function ? value() : value;
}

export function postItem(id: number, context: Context) {
  // The parts with nested values are taken out of the record, so that each can be reduced to the
  // few properties a row needs. What remains in `post` is copied one by one below, since some of
  // it must be called first.
  const { content, room, folder, user, typeSpecificProps, ...post } = postRecord(
    requirePost(context, id),
    context,
  );
  // Called once and reused for three properties. A post without a room keeps the empty value
  // instead of an object.
  const itsRoom = room();
  const { displayName, avatarSrc, id: userId } = user();
  return {
    id,
    content: { id, title: content.title, coverUrl: read(content.coverUrl) },
    room: itsRoom && { id: itsRoom.id, name: read(itsRoom.name), iconUrl: read(itsRoom.iconUrl) },
    folder: folder() && { id: folder()?.id, name: folder()?.name },
    user: { id: userId, displayName, avatarSrc },
    deleted: post.deleted,
    read: post.read(),
    bookmarked: post.bookmarked(),
    featured: post.featured,
    archived: post.archived,
    totalComments: post.totalComments(),
    lastCommentTimestamp: post.lastCommentTimestamp(),
    type: post.type,
    typeSpecificProps: { ...read(typeSpecificProps), listItemType: 'post' },
    isPrivate: post.isPrivate,
    draft: post.draft,
    createdTimestamp: post.createdTimestamp,
    editedTimestamp: post.editedTimestamp,
  };
}

/**
 * Takes a member row that is already loaded, unlike postItem, which starts from an id and loads
 * the post itself.
 */
export function memberItem(member: Member, context: Context) {
  const { id, displayName, avatarSrc, alias, external, disabled } = memberRecord(member);
  return {
    id,
    displayName,
    avatarSrc,
    alias,
    email: emailText(context, member),
    external,
    disabled,
    typeSpecificProps: { listItemType: 'user' },
  };
}

export function roomItem({ id, name, icon_url }: Room) {
  return { id, name, iconUrl: icon_url, typeSpecificProps: { listItemType: 'room' } };
}
