CREATE TABLE members (
  id INTEGER PRIMARY KEY,
  username TEXT NOT NULL UNIQUE COLLATE NOCASE,
  email TEXT NOT NULL UNIQUE COLLATE NOCASE,
  password TEXT NOT NULL, -- salt and hash
  display_name TEXT NOT NULL,
  alias TEXT NOT NULL,
  avatar_src TEXT,
  admin_level TEXT NOT NULL DEFAULT 'none',
  external INTEGER NOT NULL DEFAULT 0,
  disabled INTEGER NOT NULL DEFAULT 0
);

CREATE TABLE sessions (
  keys TEXT PRIMARY KEY, -- hash of both session keys
  member_id INTEGER NOT NULL REFERENCES members,
  created INTEGER NOT NULL
);
CREATE INDEX sessions_of_member ON sessions (member_id);
