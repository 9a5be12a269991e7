-- The menu's sections as administrators arrange them. Each member sees only the links that they may open.
CREATE TABLE menu_sections (
  id TEXT PRIMARY KEY, -- 'menuRoot' holds the top level
  kind TEXT NOT NULL DEFAULT 'Category', -- or 'landingZone', which collects new links until an administrator moves them
  title TEXT NOT NULL DEFAULT '',
  children TEXT NOT NULL DEFAULT '[]', -- JSON: ids of sections and links, in order
  expand INTEGER NOT NULL DEFAULT 1,
  options TEXT NOT NULL DEFAULT '{}' -- JSON: other properties of the client's menu, such as `allowCreate` and `immutable`
);

-- Links to pages outside rooms and plug-ins.
CREATE TABLE menu_pages (
  id TEXT PRIMARY KEY,
  title TEXT NOT NULL,
  href TEXT NOT NULL,
  icon TEXT NOT NULL,
  needs_level TEXT NOT NULL DEFAULT 'none',
  desktop_only INTEGER NOT NULL DEFAULT 0,
  collection TEXT -- JSON: the links on a collection's page
);

CREATE TABLE menu_favorites (
  member_id INTEGER NOT NULL REFERENCES members,
  link_id TEXT NOT NULL,
  added INTEGER NOT NULL,
  PRIMARY KEY (member_id, link_id)
) WITHOUT ROWID;

-- Sections that a member has expanded or collapsed.
CREATE TABLE menu_open_states (
  member_id INTEGER NOT NULL REFERENCES members,
  section_id TEXT NOT NULL,
  is_open INTEGER NOT NULL,
  PRIMARY KEY (member_id, section_id)
) WITHOUT ROWID;
