-- One kind for routines, one for plans.
CREATE TABLE folders (
  id TEXT PRIMARY KEY,
  userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
  kind TEXT NOT NULL,
  name TEXT NOT NULL
) STRICT;
CREATE INDEX foldersByUser ON folders (userId, kind);

-- Featured ones have no user.
CREATE TABLE routines (
  id TEXT PRIMARY KEY,
  userId TEXT REFERENCES users ON DELETE CASCADE,
  body TEXT NOT NULL,
  createdAt INTEGER NOT NULL AS (CAST(body ->> 'createdAt' AS INTEGER)),
  routineGroupId TEXT AS (body ->> 'routineGroupId')
) STRICT;
CREATE INDEX routinesByTime ON routines (userId, createdAt);

CREATE TABLE featuredRoutines (
  id TEXT PRIMARY KEY,
  routineId TEXT NOT NULL REFERENCES routines,
  createdAt INTEGER NOT NULL,
  image TEXT,
  body TEXT NOT NULL
) STRICT;

-- A dark area for those without a picture of their own.
INSERT INTO images (name, type, content) VALUES ('plain', 'image/png', x'89504e470d0a1a0a0000000d4948445200000001000000010802000000907753de0000000c49444154789c63909655010000b3005dca2e4a180000000049454e44ae426082');
