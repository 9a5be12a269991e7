CREATE TABLE plugins (
  id INTEGER PRIMARY KEY,
  type TEXT NOT NULL, -- the place in the app that it extends; 'Legacy' for the older plug-in framework
  description TEXT NOT NULL DEFAULT '',
  options TEXT NOT NULL DEFAULT '{}', -- JSON in the format of the type's settings form
  active INTEGER NOT NULL DEFAULT 0,
  security TEXT NOT NULL DEFAULT 'all', -- who sees it; 'custom' uses the two lists
  included TEXT NOT NULL DEFAULT '[]', -- JSON: members and groups, each with type and id
  excluded TEXT NOT NULL DEFAULT '[]'
);
