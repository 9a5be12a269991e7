CREATE TABLE forms (
  id INTEGER PRIMARY KEY,
  name TEXT NOT NULL,
  type TEXT NOT NULL, -- the type of its posts: 'discussion', 'task', 'event' …, or 'profile'
  description TEXT NOT NULL DEFAULT '',
  status TEXT NOT NULL DEFAULT 'visible', -- or 'deleted', since its posts still need the form
  options TEXT NOT NULL DEFAULT '{}', -- JSON: title_label; hashtags and mentions, each 'disable' or left out
  permissions TEXT NOT NULL DEFAULT '', -- 'system' for a form that can't be chosen for folders
  revision INTEGER NOT NULL DEFAULT 1 -- increases with each save, to detect that an editor has a stale copy
);

CREATE TABLE form_fields (
  id INTEGER PRIMARY KEY,
  form_id INTEGER NOT NULL REFERENCES forms,
  position INTEGER NOT NULL,
  name TEXT NOT NULL,
  type TEXT NOT NULL,
  label TEXT NOT NULL DEFAULT '""', -- JSON: one text, or an object with a text for each place
  required INTEGER NOT NULL DEFAULT 0,
  editable INTEGER NOT NULL DEFAULT 1,
  choices TEXT, -- comma-separated
  options TEXT NOT NULL DEFAULT '{}', -- JSON: settings of the field's type
  validation_regex TEXT NOT NULL DEFAULT '`(.*)`s',
  search_rules TEXT NOT NULL DEFAULT 'none',
  security TEXT NOT NULL DEFAULT 'all', -- or 'owners_only'
  builder TEXT NOT NULL DEFAULT '{}', -- JSON: properties that only the form builder uses
  removed INTEGER NOT NULL DEFAULT 0 -- posts keep its values in case a field with the same name, type and label is added
);
CREATE INDEX fields_of_form ON form_fields (form_id, position);

-- The options of dataset fields.
CREATE TABLE data_sets (
  set_id INTEGER NOT NULL,
  value TEXT NOT NULL,
  name TEXT NOT NULL,
  latitude REAL, -- for places only
  longitude REAL,
  PRIMARY KEY (set_id, value)
) WITHOUT ROWID;
