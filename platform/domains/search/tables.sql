CREATE TABLE saved_searches (
  id INTEGER PRIMARY KEY,
  member_id INTEGER NOT NULL REFERENCES members,
  name TEXT NOT NULL,
  search_value TEXT NOT NULL, -- the search page's query string
  subscribed INTEGER NOT NULL DEFAULT 1,
  created INTEGER NOT NULL
);
CREATE INDEX saved_searches_of_member ON saved_searches (member_id);

-- Full-text index of the posts, which triggers keep up to date.
CREATE VIRTUAL TABLE post_words USING fts5(
  title, words, content = 'posts', content_rowid = 'id', prefix = '2 3', tokenize = 'unicode61 remove_diacritics 2'
);
CREATE TRIGGER post_words_added AFTER INSERT ON posts BEGIN
  INSERT INTO post_words (rowid, title, words) VALUES (new.id, new.title, new.words);
END;
CREATE TRIGGER post_words_changed AFTER UPDATE OF title, words ON posts BEGIN
  INSERT INTO post_words (post_words, rowid, title, words) VALUES ('delete', old.id, old.title, old.words);
  INSERT INTO post_words (rowid, title, words) VALUES (new.id, new.title, new.words);
END;
