CREATE TABLE members (
  id INTEGER PRIMARY KEY,
  username TEXT NOT NULL UNIQUE COLLATE NOCASE,
  email TEXT NOT NULL UNIQUE COLLATE NOCASE,
  password TEXT NOT NULL, -- salt and hash
  display_name TEXT NOT NULL,
  alias TEXT NOT NULL,
  avatar_src TEXT,
  admin_level TEXT NOT NULL DEFAULT 'none',
  external INTEGER NOT NULL DEFAULT 0,
  disabled INTEGER NOT NULL DEFAULT 0,
  first_name TEXT NOT NULL DEFAULT '',
  last_name TEXT NOT NULL DEFAULT '',
  background_url TEXT,
  fields TEXT NOT NULL DEFAULT '{}' -- JSON: the profile form's values by field name
);

-- All email addresses of a member. Notifications go to the one in `members`.
CREATE TABLE member_emails (
  id INTEGER PRIMARY KEY,
  member_id INTEGER NOT NULL REFERENCES members,
  address TEXT NOT NULL COLLATE NOCASE,
  valid INTEGER NOT NULL DEFAULT 0, -- confirmed through the link in an email
  in_profile INTEGER NOT NULL DEFAULT 0,
  token TEXT -- hash of the token in the confirmation email
);
CREATE INDEX emails_of_member ON member_emails (member_id);
-- An unconfirmed email address doesn't block its real owner from adding it.
CREATE UNIQUE INDEX owned_emails ON member_emails (address) WHERE valid;

CREATE TRIGGER first_email AFTER INSERT ON members BEGIN
  INSERT INTO member_emails (member_id, address, valid, in_profile) VALUES (new.id, new.email, 1, 1);
END;
CREATE TRIGGER corrected_email AFTER UPDATE OF email ON members
WHEN NOT EXISTS (SELECT 1 FROM member_emails WHERE member_id = new.id AND address = new.email) BEGIN
  UPDATE member_emails SET address = new.email WHERE member_id = new.id AND address = old.email;
END;

CREATE TABLE sessions (
  keys TEXT PRIMARY KEY, -- hash of both session keys
  member_id INTEGER NOT NULL REFERENCES members,
  created INTEGER NOT NULL,
  switched_by INTEGER REFERENCES members -- the administrator who acts as the member, if any
);
CREATE INDEX sessions_of_member ON sessions (member_id);

-- Accounts that an administrator created and nobody has claimed yet. Their username is the employee ID.
CREATE TABLE unclaimed_members (
  member_id INTEGER PRIMARY KEY REFERENCES members,
  date_of_birth TEXT NOT NULL -- year-month-day
);

-- Members who sign in through an external identity provider.
CREATE TABLE single_sign_on (
  member_id INTEGER PRIMARY KEY REFERENCES members,
  type TEXT NOT NULL, -- the client's name for the provider
  web_view_capable INTEGER NOT NULL DEFAULT 0
);

CREATE TABLE password_resets (
  token TEXT PRIMARY KEY, -- hash
  member_id INTEGER NOT NULL REFERENCES members,
  expires INTEGER NOT NULL
);

CREATE TABLE mails (
  id INTEGER PRIMARY KEY,
  recipient TEXT NOT NULL,
  subject TEXT NOT NULL,
  text TEXT NOT NULL,
  link TEXT,
  created INTEGER NOT NULL
);

-- Notifications that a member has turned off. All others are sent.
CREATE TABLE muted_notifications (
  member_id INTEGER NOT NULL REFERENCES members,
  name TEXT NOT NULL, -- 'global' for the whole channel
  channel TEXT NOT NULL, -- 'email' or 'push'
  PRIMARY KEY (member_id, name, channel)
) WITHOUT ROWID;

CREATE TABLE groups (
  id INTEGER PRIMARY KEY,
  name TEXT NOT NULL,
  description TEXT NOT NULL DEFAULT '',
  background_color TEXT NOT NULL DEFAULT '',
  status TEXT NOT NULL DEFAULT 'visible',
  everybody TEXT -- 'all', 'internal' or 'external' members belong to the group automatically
);

CREATE TABLE group_members (
  group_id INTEGER NOT NULL REFERENCES groups,
  member_id INTEGER NOT NULL REFERENCES members,
  PRIMARY KEY (group_id, member_id)
) WITHOUT ROWID;
CREATE INDEX groups_of_member ON group_members (member_id);

CREATE TABLE member_settings (
  member_id INTEGER PRIMARY KEY REFERENCES members,
  homefeed_list TEXT NOT NULL DEFAULT 'postList',
  terms_accepted INTEGER NOT NULL DEFAULT 0,
  has_seen_tutorial INTEGER NOT NULL DEFAULT 0,
  chat_inactive_minutes INTEGER NOT NULL DEFAULT 5
);

-- Small public pictures: avatars, banners, and the icons of rooms and links.
CREATE TABLE pictures (
  key TEXT PRIMARY KEY, -- random, part of the picture's URL
  type TEXT NOT NULL,
  content BLOB NOT NULL
);

-- Senders whose emails are rejected.
CREATE TABLE mail_blacklist (
  id INTEGER PRIMARY KEY,
  text TEXT NOT NULL UNIQUE, -- an email address, or '@' and a domain
  deleted INTEGER NOT NULL DEFAULT 0
);

-- How far each member has watched a video.
CREATE TABLE video_views (
  atom_id INTEGER NOT NULL,
  member_id INTEGER NOT NULL REFERENCES members,
  seconds REAL NOT NULL,
  reported INTEGER NOT NULL, -- when the player last reported its position
  PRIMARY KEY (atom_id, member_id)
) WITHOUT ROWID;

-- Sign-ins, for the app analytics. Rows in `sessions` are deleted when the session ends.
CREATE TABLE sign_ins (
  member_id INTEGER NOT NULL REFERENCES members,
  created INTEGER NOT NULL
);
CREATE TRIGGER signed_in AFTER INSERT ON sessions WHEN new.switched_by IS NULL BEGIN
  INSERT INTO sign_ins VALUES (new.member_id, new.created);
END;
