-- Notifications about posts. The feed shows only the newest one for each post.
CREATE TABLE notifications (
  id INTEGER PRIMARY KEY, -- increases with time and gives the order of the feed
  member_id INTEGER NOT NULL REFERENCES members,
  post_id INTEGER NOT NULL REFERENCES posts,
  kind TEXT NOT NULL,
  comment_id INTEGER NOT NULL DEFAULT 0, -- the liked comment; 0 for everything else
  actor_id INTEGER NOT NULL REFERENCES members, -- who caused the notification
  reason TEXT NOT NULL,
  created INTEGER NOT NULL,
  read INTEGER NOT NULL DEFAULT 0,
  UNIQUE (member_id, post_id, kind, comment_id, actor_id)
);
