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

-- Accounts that an administrator made and nobody has claimed yet; their username is the employee ID.
CREATE TABLE unclaimed_members (
  member_id INTEGER PRIMARY KEY REFERENCES members,
  date_of_birth TEXT NOT NULL -- year-month-day
);

-- Members whose password an outside provider keeps.
CREATE TABLE single_sign_on (
  member_id INTEGER PRIMARY KEY REFERENCES members,
  type TEXT NOT NULL, -- as the client knows the provider
  web_view_capable INTEGER NOT NULL DEFAULT 0
);

CREATE TABLE password_resets (
  token TEXT PRIMARY KEY, -- hash
  member_id INTEGER NOT NULL REFERENCES members,
  expires INTEGER NOT NULL
);

CREATE TABLE mails (
  id INTEGER PRIMARY KEY,
  recipient TEXT NOT NULL,
  subject TEXT NOT NULL,
  text TEXT NOT NULL,
  link TEXT,
  created INTEGER NOT NULL
);

-- Notifications that a member has turned off; all others arrive.
CREATE TABLE muted_notifications (
  member_id INTEGER NOT NULL REFERENCES members,
  name TEXT NOT NULL, -- 'global' for the whole channel
  channel TEXT NOT NULL, -- 'email' or 'push'
  PRIMARY KEY (member_id, name, channel)
) WITHOUT ROWID;
