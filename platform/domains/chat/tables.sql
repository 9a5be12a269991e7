CREATE TABLE chat_messages (
  id INTEGER PRIMARY KEY, -- increases with time and gives the order of messages
  room_id INTEGER NOT NULL REFERENCES rooms,
  member_id INTEGER NOT NULL REFERENCES members,
  uuid TEXT NOT NULL,
  content TEXT NOT NULL, -- HTML
  created INTEGER NOT NULL,
  UNIQUE (member_id, uuid)
);
CREATE INDEX chat_messages_of_room ON chat_messages (room_id, id);

-- The last message that each member has read in each chat.
CREATE TABLE chat_marks (
  room_id INTEGER NOT NULL REFERENCES rooms,
  member_id INTEGER NOT NULL REFERENCES members,
  message_id INTEGER NOT NULL REFERENCES chat_messages,
  PRIMARY KEY (room_id, member_id)
) WITHOUT ROWID;
