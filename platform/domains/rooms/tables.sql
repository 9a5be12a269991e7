CREATE TABLE rooms (
  id INTEGER PRIMARY KEY,
  name TEXT NOT NULL,
  icon_url TEXT,
  banner_icon_url TEXT,
  type TEXT NOT NULL DEFAULT 'room',
  is_private INTEGER NOT NULL DEFAULT 0,
  props TEXT NOT NULL DEFAULT '{}' -- JSON, passed on as typeSpecificProps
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
  props TEXT NOT NULL DEFAULT '{}'
);
CREATE INDEX folders_of_room ON folders (room_id);
