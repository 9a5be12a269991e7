CREATE TABLE settings (
  name TEXT PRIMARY KEY,
  value TEXT NOT NULL -- JSON
);

CREATE TABLE member_languages (
  member_id INTEGER PRIMARY KEY REFERENCES members,
  code TEXT NOT NULL
);

CREATE TABLE auth_sources (
  id INTEGER PRIMARY KEY,
  name TEXT NOT NULL,
  type TEXT NOT NULL,
  user_count INTEGER NOT NULL DEFAULT 0,
  props TEXT NOT NULL -- JSON
);

CREATE TABLE sync_sources (
  id INTEGER PRIMARY KEY,
  name TEXT NOT NULL,
  active INTEGER NOT NULL,
  last_activity INTEGER NOT NULL
);

-- Phones that receive push notifications.
CREATE TABLE devices (
  uuid TEXT PRIMARY KEY,
  member_id INTEGER NOT NULL REFERENCES members,
  token TEXT NOT NULL,
  platform TEXT NOT NULL
);
