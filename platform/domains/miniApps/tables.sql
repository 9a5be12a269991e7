-- The organisation's accounts at the cloud provider. Their secrets aren't kept: the provider is only played here.
CREATE TABLE cloud_accounts (
  id INTEGER PRIMARY KEY,
  name TEXT NOT NULL,
  domain TEXT NOT NULL, -- where its apps are served
  creator_id INTEGER REFERENCES members,
  managers TEXT NOT NULL DEFAULT '{"level":"super"}', -- JSON: an admin level, or the ids of members or groups
  app_managers TEXT NOT NULL DEFAULT '{"level":"super"}',
  draft_id TEXT, -- what the console called it, so that a save whose response was lost makes nothing twice
  UNIQUE (creator_id, draft_id)
);

CREATE TABLE mini_apps (
  id INTEGER PRIMARY KEY,
  account_id INTEGER NOT NULL REFERENCES cloud_accounts,
  name TEXT NOT NULL,
  type TEXT NOT NULL, -- 'php' or 'zip_frontend'
  endpoint TEXT NOT NULL, -- the path under the account's domain
  build_started INTEGER NOT NULL,
  build_error TEXT NOT NULL DEFAULT '', -- what the build ends with, once its time has passed
  desired_tasks INTEGER NOT NULL DEFAULT 0,
  tasks_before INTEGER NOT NULL DEFAULT 0, -- how many ran until the new ones are up
  tasks_changed INTEGER NOT NULL DEFAULT 0,
  mysql_password TEXT, -- null without such a database
  postgresql_password TEXT,
  rooms TEXT NOT NULL DEFAULT '{}', -- JSON: ids by what the room is for
  plugin_id INTEGER REFERENCES plugins, -- what members see of the app
  deleted INTEGER NOT NULL DEFAULT 0, -- when
  draft_id TEXT, -- as that of an account
  UNIQUE (account_id, draft_id)
);
CREATE INDEX mini_apps_of_account ON mini_apps (account_id);
