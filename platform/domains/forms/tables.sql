CREATE TABLE forms (
  id INTEGER PRIMARY KEY,
  name TEXT NOT NULL,
  type TEXT NOT NULL, -- the kind of post that it makes: 'discussion', 'task', 'event' …, or 'profile'
  description TEXT NOT NULL DEFAULT '',
  status TEXT NOT NULL DEFAULT 'visible', -- or 'deleted': its posts still need it
  options TEXT NOT NULL DEFAULT '{}', -- JSON: title_label; hashtags and mentions, each 'disable' or left out
  permissions TEXT NOT NULL DEFAULT '', -- 'system' for a form that rooms can't choose
  revision INTEGER NOT NULL DEFAULT 1 -- goes up with each save, so that an old copy is known
);

CREATE TABLE form_fields (
  id INTEGER PRIMARY KEY,
  form_id INTEGER NOT NULL REFERENCES forms,
  position INTEGER NOT NULL,
  name TEXT NOT NULL,
  type TEXT NOT NULL,
  label TEXT NOT NULL DEFAULT '""', -- JSON: one text for every place, or one for each
  required INTEGER NOT NULL DEFAULT 0,
  editable INTEGER NOT NULL DEFAULT 1,
  choices TEXT, -- comma-separated
  options TEXT NOT NULL DEFAULT '{}', -- JSON: settings of the field's type
  validation_regex TEXT NOT NULL DEFAULT '`(.*)`s',
  search_rules TEXT NOT NULL DEFAULT 'none',
  security TEXT NOT NULL DEFAULT 'all', -- or 'owners_only'
  builder TEXT NOT NULL DEFAULT '{}', -- JSON: what only the form builder reads
  removed INTEGER NOT NULL DEFAULT 0 -- posts keep its values, for a field of the same name, type and label
);
CREATE INDEX fields_of_form ON form_fields (form_id, position);

-- What a dataset field offers.
CREATE TABLE data_sets (
  set_id INTEGER NOT NULL,
  value TEXT NOT NULL,
  name TEXT NOT NULL,
  latitude REAL, -- of a place
  longitude REAL,
  PRIMARY KEY (set_id, value)
) WITHOUT ROWID;
