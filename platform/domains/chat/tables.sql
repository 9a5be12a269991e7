CREATE TABLE chat_messages (
  id INTEGER PRIMARY KEY, -- grows with time: the order of every chat
  room_id INTEGER NOT NULL REFERENCES rooms,
  member_id INTEGER NOT NULL REFERENCES members,
  uuid TEXT NOT NULL,
  content TEXT NOT NULL, -- HTML
  created INTEGER NOT NULL,
  UNIQUE (member_id, uuid)
);
CREATE INDEX chat_messages_of_room ON chat_messages (room_id, id);

-- How far each member has read.
CREATE TABLE chat_marks (
  room_id INTEGER NOT NULL REFERENCES rooms,
  member_id INTEGER NOT NULL REFERENCES members,
  message_id INTEGER NOT NULL REFERENCES chat_messages,
  PRIMARY KEY (room_id, member_id)
) WITHOUT ROWID;
