CREATE TABLE plugins (
  id INTEGER PRIMARY KEY,
  type TEXT NOT NULL, -- where it acts; 'Legacy' for one of the older framework
  description TEXT NOT NULL DEFAULT '',
  options TEXT NOT NULL DEFAULT '{}', -- JSON, as the type's settings form writes it
  active INTEGER NOT NULL DEFAULT 0,
  security TEXT NOT NULL DEFAULT 'all', -- who sees it; with 'custom' the two lists decide
  included TEXT NOT NULL DEFAULT '[]', -- JSON: members and groups, each with type and id
  excluded TEXT NOT NULL DEFAULT '[]'
);
