-- One row for each time a member opened a post.
CREATE TABLE post_views (
  post_id INTEGER NOT NULL REFERENCES posts,
  member_id INTEGER NOT NULL REFERENCES members,
  browser TEXT NOT NULL,
  created INTEGER NOT NULL
);
