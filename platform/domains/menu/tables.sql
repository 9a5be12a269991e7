-- The groups of the menu as administrators arrange them. Of the links in them, everybody sees their own.
CREATE TABLE menu_sections (
  id TEXT PRIMARY KEY, -- 'menuRoot' holds what stands at the top
  kind TEXT NOT NULL DEFAULT 'Category', -- or 'landingZone', which gathers the links that nobody has placed
  title TEXT NOT NULL DEFAULT '',
  children TEXT NOT NULL DEFAULT '[]', -- JSON: ids of sections and links, in order
  expand INTEGER NOT NULL DEFAULT 1,
  options TEXT NOT NULL DEFAULT '{}' -- JSON: what the client's menu knows besides, as `allowCreate` and `immutable`
);

-- Links that belong to no room and no plug-in.
CREATE TABLE menu_pages (
  id TEXT PRIMARY KEY,
  title TEXT NOT NULL,
  href TEXT NOT NULL,
  icon TEXT NOT NULL,
  needs_level TEXT NOT NULL DEFAULT 'none',
  desktop_only INTEGER NOT NULL DEFAULT 0,
  collection TEXT -- JSON: which links a collection's page shows
);

CREATE TABLE menu_favorites (
  member_id INTEGER NOT NULL REFERENCES members,
  link_id TEXT NOT NULL,
  added INTEGER NOT NULL,
  PRIMARY KEY (member_id, link_id)
) WITHOUT ROWID;

-- Sections that a member opened or closed.
CREATE TABLE menu_open_states (
  member_id INTEGER NOT NULL REFERENCES members,
  section_id TEXT NOT NULL,
  is_open INTEGER NOT NULL,
  PRIMARY KEY (member_id, section_id)
) WITHOUT ROWID;
