-- The tenant's accounts at the cloud provider. Their secrets aren't stored, since the provider is simulated.
CREATE TABLE cloud_accounts (
  id INTEGER PRIMARY KEY,
  name TEXT NOT NULL,
  domain TEXT NOT NULL, -- the domain that serves its apps
  creator_id INTEGER REFERENCES members,
  managers TEXT NOT NULL DEFAULT '{"level":"super"}', -- JSON: an admin level, or the ids of members or groups
  app_managers TEXT NOT NULL DEFAULT '{"level":"super"}',
  draft_id TEXT, -- the console's id, so that repeating a save after a lost response creates no duplicate
  UNIQUE (creator_id, draft_id)
);

CREATE TABLE mini_apps (
  id INTEGER PRIMARY KEY,
  account_id INTEGER NOT NULL REFERENCES cloud_accounts,
  name TEXT NOT NULL,
  type TEXT NOT NULL, -- 'php' or 'zip_frontend'
  endpoint TEXT NOT NULL, -- the path under the account's domain
  build_started INTEGER NOT NULL,
  build_error TEXT NOT NULL DEFAULT '', -- the build's result when it finishes; empty for success
  desired_tasks INTEGER NOT NULL DEFAULT 0,
  tasks_before INTEGER NOT NULL DEFAULT 0, -- the number of running tasks until the new ones have started
  tasks_changed INTEGER NOT NULL DEFAULT 0,
  mysql_password TEXT, -- null if the app has no MySQL database
  postgresql_password TEXT,
  rooms TEXT NOT NULL DEFAULT '{}', -- JSON: room ids by the room's purpose
  plugin_id INTEGER REFERENCES plugins, -- the menu link through which members open the app
  deleted INTEGER NOT NULL DEFAULT 0, -- time of the deletion
  draft_id TEXT, -- as in `cloud_accounts`
  UNIQUE (account_id, draft_id)
);
CREATE INDEX mini_apps_of_account ON mini_apps (account_id);
