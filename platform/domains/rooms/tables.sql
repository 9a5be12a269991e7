CREATE TABLE rooms (
  id INTEGER PRIMARY KEY,
  name TEXT NOT NULL,
  icon_url TEXT,
  banner_icon_url TEXT,
  type TEXT NOT NULL DEFAULT 'room', -- 'room', 'chat' or 'directMessage'
  pair TEXT UNIQUE, -- for a direct message, the ids of both members, smaller id first
  is_private INTEGER NOT NULL DEFAULT 0,
  about TEXT NOT NULL DEFAULT '', -- HTML
  options TEXT NOT NULL DEFAULT '{}', -- JSON: the room's settings
  creator_id INTEGER REFERENCES members,
  deleted INTEGER NOT NULL DEFAULT 0
);

CREATE TABLE room_members (
  room_id INTEGER NOT NULL REFERENCES rooms,
  member_id INTEGER NOT NULL REFERENCES members,
  is_admin INTEGER NOT NULL DEFAULT 0,
  subscribed INTEGER NOT NULL DEFAULT 1,
  in_homefeed INTEGER NOT NULL DEFAULT 1,
  PRIMARY KEY (room_id, member_id)
) WITHOUT ROWID;
CREATE INDEX rooms_of_member ON room_members (member_id);

CREATE TABLE folders (
  id INTEGER PRIMARY KEY,
  room_id INTEGER NOT NULL REFERENCES rooms,
  name TEXT NOT NULL,
  form_id INTEGER NOT NULL,
  form_type TEXT NOT NULL,
  email TEXT, -- emails to this address become posts in the folder
  inbound_email TEXT, -- the help desk's own email address, which forwards to `email`
  draft_id TEXT -- the room creator's id, so that repeating a save after a lost response creates no duplicate
);
CREATE INDEX folders_of_room ON folders (room_id);

-- Members who are notified of new posts in a folder.
CREATE TABLE folder_followers (
  folder_id INTEGER NOT NULL REFERENCES folders,
  member_id INTEGER NOT NULL REFERENCES members,
  PRIMARY KEY (folder_id, member_id)
) WITHOUT ROWID;

-- Temporary URLs for downloading a room's member list.
CREATE TABLE room_exports (
  key TEXT PRIMARY KEY, -- hash of the key in the URL
  room_id INTEGER NOT NULL REFERENCES rooms,
  member_id INTEGER NOT NULL REFERENCES members,
  created INTEGER NOT NULL
);
