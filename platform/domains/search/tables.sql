CREATE TABLE saved_searches (
  id INTEGER PRIMARY KEY,
  member_id INTEGER NOT NULL REFERENCES members,
  name TEXT NOT NULL,
  search_value TEXT NOT NULL, -- the search page's query
  subscribed INTEGER NOT NULL DEFAULT 1,
  created INTEGER NOT NULL
);
CREATE INDEX saved_searches_of_member ON saved_searches (member_id);
