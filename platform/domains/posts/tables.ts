/**
 * Describes the rows of posts, comments, attachments and responses as the queries return them.
 * Flags are 0 or 1, since SQLite has no boolean type.
 */
export interface Post {
  id: number;
  room_id: number | null;
  folder_id: number | null;
  form_id: number;
  type: string;
  member_id: number;
  title: string;
  /**
   * JSON text with an entry for each field, holding its name and value. Parse it before reading.
   */
  fields: string;
  words: string;
  cover_id: number | null;
  tags: string;
  mentions: string;
  outside_recipients: string;
  draft: 0 | 1;
  pending: 0 | 1;
  silent: 0 | 1;
  created: number;
  edited: number;
  active: number;
  closed: number | null;
  prohibit_comments: 0 | 1;
  featured: 0 | 1;
  archived: 0 | 1;
  deleted: 0 | 1;
}

export type PostMark = 'bookmark' | 'follow' | 'like' | 'read' | 'recipient';

export interface Comment {
  id: number;
  post_id: number;
  parent_id: number;
  member_id: number;
  body: string;
  created: number;
  edited: number;
  draft: 0 | 1;
  deleted: 0 | 1;
}

export interface Attachment {
  id: number;
  member_id: number;
  post_id: number | null;
  comment_id: number | null;
  message_id: number | null;
  profile_id: number | null;
  /**
   * The form field that holds the file. Where it is null, formValues leaves the file out.
   */
  field: string | null;
  position: number;
  draft: 0 | 1;
  name: string;
  file: string;
  secret: string;
  bytes: number;
  width: number | null;
  height: number | null;
  created: number;
  note: string;
  still: number;
  required: 0 | 1;
  inline: 0 | 1;
}

export interface Response {
  post_id: number;
  member_id: number;
  /**
   * Text, even for numbers: withResponse turns "0" and "1" into numbers.
   */
  value: string;
  checked_in: 0 | 1;
  created: number;
}
