CREATE TABLE posts (
  id INTEGER PRIMARY KEY,
  room_id INTEGER REFERENCES rooms, -- null for a private post
  folder_id INTEGER REFERENCES folders,
  form_id INTEGER NOT NULL REFERENCES forms,
  type TEXT NOT NULL, -- the form's type
  member_id INTEGER NOT NULL REFERENCES members,
  title TEXT NOT NULL DEFAULT '', -- with HTML entities, as the client expects it
  fields TEXT NOT NULL DEFAULT '{}', -- JSON: the form's values by field name
  words TEXT NOT NULL DEFAULT '', -- the searchable text: title, texts and tags, in lower case without accents
  cover_id INTEGER, -- the attachment shown for the post in lists
  tags TEXT NOT NULL DEFAULT '[]',
  mentions TEXT NOT NULL DEFAULT '[]',
  outside_recipients TEXT NOT NULL DEFAULT '[]', -- a private post's recipients without an account, as email addresses
  draft INTEGER NOT NULL DEFAULT 0,
  pending INTEGER NOT NULL DEFAULT 0, -- published, but waiting for an administrator's approval
  silent INTEGER NOT NULL DEFAULT 0, -- published without notifying anyone, which also holds for its approval
  created INTEGER NOT NULL,
  edited INTEGER NOT NULL DEFAULT 0,
  active INTEGER NOT NULL, -- when it was published or last commented on; lists are sorted by it
  closed INTEGER, -- when a ticket was last closed
  prohibit_comments INTEGER NOT NULL DEFAULT 0,
  featured INTEGER NOT NULL DEFAULT 0,
  archived INTEGER NOT NULL DEFAULT 0,
  deleted INTEGER NOT NULL DEFAULT 0
);
CREATE INDEX posts_of_room ON posts (room_id, active);
CREATE INDEX posts_by_activity ON posts (active);
-- The ids by which posts require lessons. Without the index, each course in a list would read all posts.
CREATE INDEX lessons ON posts (fields ->> '$.alt_post_id.value', room_id)
  WHERE fields ->> '$.alt_post_id.value' IS NOT NULL AND NOT deleted AND NOT draft;

CREATE TRIGGER ticket_closed AFTER UPDATE OF fields ON posts
WHEN new.fields ->> '$.ticket_status.value' IS 'Closed' AND old.fields ->> '$.ticket_status.value' IS NOT 'Closed'
BEGIN
  UPDATE posts SET closed = unixepoch() WHERE id = new.id;
END;

-- A member's relations to posts.
CREATE TABLE post_marks (
  post_id INTEGER NOT NULL REFERENCES posts,
  member_id INTEGER NOT NULL REFERENCES members,
  kind TEXT NOT NULL, -- 'read', 'like', 'bookmark', 'follow' or 'recipient'
  created INTEGER NOT NULL, -- for 'read', the latest time
  PRIMARY KEY (post_id, kind, member_id)
) WITHOUT ROWID;
CREATE INDEX post_marks_of_member ON post_marks (member_id, kind, post_id);

-- The members' responses to posts.
CREATE TABLE responses (
  post_id INTEGER NOT NULL REFERENCES posts,
  member_id INTEGER NOT NULL REFERENCES members,
  value TEXT NOT NULL, -- one of the field's values; '1' or '0' for a checkbox
  checked_in INTEGER NOT NULL DEFAULT 0,
  created INTEGER NOT NULL,
  PRIMARY KEY (post_id, member_id)
) WITHOUT ROWID;
CREATE INDEX responses_of_member ON responses (member_id);

CREATE TABLE comments (
  id INTEGER PRIMARY KEY,
  post_id INTEGER NOT NULL REFERENCES posts,
  parent_id INTEGER NOT NULL DEFAULT 0,
  member_id INTEGER NOT NULL REFERENCES members,
  body TEXT NOT NULL DEFAULT '',
  created INTEGER NOT NULL,
  edited INTEGER NOT NULL DEFAULT 0,
  draft INTEGER NOT NULL DEFAULT 0,
  deleted INTEGER NOT NULL DEFAULT 0
);
CREATE INDEX comments_of_post ON comments (post_id);

CREATE TABLE comment_likes (
  comment_id INTEGER NOT NULL REFERENCES comments,
  member_id INTEGER NOT NULL REFERENCES members,
  PRIMARY KEY (comment_id, member_id)
) WITHOUT ROWID;

-- Uploaded files. A file belongs to nothing until its post or comment is saved.
CREATE TABLE attachments (
  id INTEGER PRIMARY KEY,
  member_id INTEGER NOT NULL REFERENCES members, -- who uploaded it
  post_id INTEGER REFERENCES posts,
  comment_id INTEGER REFERENCES comments,
  message_id INTEGER REFERENCES chat_messages,
  profile_id INTEGER REFERENCES members,
  field TEXT, -- the form field that it belongs to; null for the post's general attachments
  position INTEGER NOT NULL DEFAULT 0,
  draft INTEGER NOT NULL DEFAULT 1, -- not published yet
  name TEXT NOT NULL,
  file TEXT NOT NULL, -- the file name that `platform/files.ts` returned
  secret TEXT NOT NULL, -- the key that signs its URLs
  bytes INTEGER NOT NULL,
  width INTEGER, -- of a picture in pixels, if known
  height INTEGER,
  created INTEGER NOT NULL,
  note TEXT NOT NULL DEFAULT '',
  still INTEGER NOT NULL DEFAULT 1, -- for a video, the number of its poster image
  required INTEGER NOT NULL DEFAULT 0,
  inline INTEGER NOT NULL DEFAULT 0
);
CREATE INDEX attachments_of_post ON attachments (post_id, position);
CREATE INDEX attachments_of_comment ON attachments (comment_id, position);
CREATE INDEX attachments_of_message ON attachments (message_id);

-- Members who have seen a required file completely.
CREATE TABLE attachment_views (
  attachment_id INTEGER NOT NULL REFERENCES attachments,
  member_id INTEGER NOT NULL REFERENCES members,
  PRIMARY KEY (attachment_id, member_id)
) WITHOUT ROWID;
