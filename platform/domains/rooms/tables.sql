CREATE TABLE rooms (
  id INTEGER PRIMARY KEY,
  name TEXT NOT NULL,
  icon_url TEXT,
  banner_icon_url TEXT,
  type TEXT NOT NULL DEFAULT 'room', -- 'room', 'chat' or 'directMessage'
  pair TEXT UNIQUE, -- whose direct message it is: both ids, the smaller first
  is_private INTEGER NOT NULL DEFAULT 0,
  about TEXT NOT NULL DEFAULT '', -- HTML
  options TEXT NOT NULL DEFAULT '{}', -- JSON: what its administrators have set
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
  email TEXT, -- mail to this address becomes a post of the folder
  inbound_email TEXT, -- a help desk's own address, which forwards to the one above
  draft_id TEXT -- what the room creator called it, so that a save whose answer got lost makes nothing twice
);
CREATE INDEX folders_of_room ON folders (room_id);

-- Who is notified of a folder's posts.
CREATE TABLE folder_followers (
  folder_id INTEGER NOT NULL REFERENCES folders,
  member_id INTEGER NOT NULL REFERENCES members,
  PRIMARY KEY (folder_id, member_id)
) WITHOUT ROWID;

-- Addresses under which a member list can be fetched for a while.
CREATE TABLE room_exports (
  key TEXT PRIMARY KEY, -- hash of what stands in the address
  room_id INTEGER NOT NULL REFERENCES rooms,
  member_id INTEGER NOT NULL REFERENCES members,
  created INTEGER NOT NULL
);
