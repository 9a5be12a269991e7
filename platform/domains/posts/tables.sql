CREATE TABLE posts (
  id INTEGER PRIMARY KEY,
  room_id INTEGER REFERENCES rooms, -- null for a private post
  folder_id INTEGER REFERENCES folders,
  form_id INTEGER NOT NULL,
  type TEXT NOT NULL,
  member_id INTEGER NOT NULL REFERENCES members,
  title TEXT NOT NULL DEFAULT '',
  fields TEXT NOT NULL DEFAULT '{}', -- JSON: the form's values by field name
  cover_url TEXT,
  tags TEXT NOT NULL DEFAULT '[]',
  mentions TEXT NOT NULL DEFAULT '[]',
  props TEXT NOT NULL DEFAULT '{}',
  draft INTEGER NOT NULL DEFAULT 0,
  created INTEGER NOT NULL,
  edited INTEGER NOT NULL DEFAULT 0,
  active INTEGER NOT NULL, -- when it was published or last commented on: the order of every list
  prohibit_comments INTEGER NOT NULL DEFAULT 0,
  featured INTEGER NOT NULL DEFAULT 0,
  archived INTEGER NOT NULL DEFAULT 0,
  deleted INTEGER NOT NULL DEFAULT 0
);
CREATE INDEX posts_of_room ON posts (room_id, active);
CREATE INDEX posts_by_activity ON posts (active);

-- What a member did with a post.
CREATE TABLE post_marks (
  post_id INTEGER NOT NULL REFERENCES posts,
  member_id INTEGER NOT NULL REFERENCES members,
  kind TEXT NOT NULL, -- 'read', 'like', 'bookmark', 'follow' or 'recipient'
  created INTEGER NOT NULL,
  PRIMARY KEY (post_id, kind, member_id)
) WITHOUT ROWID;
CREATE INDEX post_marks_of_member ON post_marks (member_id, kind, post_id);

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
