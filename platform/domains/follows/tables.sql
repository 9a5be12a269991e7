-- Followers of rooms, folders and saved searches are stored with those tables.
CREATE TABLE member_follows (
  follower_id INTEGER NOT NULL REFERENCES members,
  member_id INTEGER NOT NULL REFERENCES members,
  PRIMARY KEY (follower_id, member_id)
) WITHOUT ROWID;

CREATE TABLE hashtag_follows (
  follower_id INTEGER NOT NULL REFERENCES members,
  hashtag TEXT NOT NULL,
  PRIMARY KEY (follower_id, hashtag)
) WITHOUT ROWID;
