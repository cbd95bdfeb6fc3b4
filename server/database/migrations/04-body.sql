CREATE TABLE weights (
  id TEXT PRIMARY KEY,
  userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
  createdAt INTEGER NOT NULL,
  weight REAL NOT NULL,
  goal REAL,
  bodyfat REAL
) STRICT;
CREATE INDEX weightsByTime ON weights (userId, createdAt);

CREATE TABLE measurements (
  id TEXT PRIMARY KEY,
  userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
  createdAt INTEGER NOT NULL,
  bodyPart TEXT NOT NULL,
  circumference REAL NOT NULL
) STRICT;
CREATE INDEX measurementsByTime ON measurements (userId, createdAt);

CREATE TABLE bands (
  id TEXT PRIMARY KEY,
  userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
  createdAt INTEGER NOT NULL,
  updatedAt INTEGER,
  name TEXT NOT NULL,
  description TEXT,
  weight REAL NOT NULL,
  color TEXT NOT NULL
) STRICT;
CREATE INDEX bandsByTime ON bands (userId, createdAt);
