CREATE TABLE devices (
  id TEXT PRIMARY KEY,
  userId TEXT REFERENCES users ON DELETE SET NULL,
  createdAt INTEGER NOT NULL,
  -- What the device says of itself, and the link that brought it here.
  body TEXT
) STRICT;
CREATE INDEX devicesByUser ON devices (userId);

CREATE TABLE versions (
  currentVersion TEXT NOT NULL,
  minAndroidAppVersion TEXT NOT NULL,
  minIosAppVersion TEXT NOT NULL,
  createdAt INTEGER NOT NULL,
  updatedAt INTEGER NOT NULL
) STRICT;
