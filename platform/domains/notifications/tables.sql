-- What a member was told about a post. The feed has one row for each post: the newest that was told about it.
CREATE TABLE notifications (
  id INTEGER PRIMARY KEY, -- grows with time: the order of the feed
  member_id INTEGER NOT NULL REFERENCES members,
  post_id INTEGER NOT NULL REFERENCES posts,
  kind TEXT NOT NULL,
  actor_id INTEGER NOT NULL REFERENCES members, -- who gave the reason
  reason TEXT NOT NULL,
  created INTEGER NOT NULL,
  read INTEGER NOT NULL DEFAULT 0,
  UNIQUE (member_id, post_id, kind, actor_id)
);
