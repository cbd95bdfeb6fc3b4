-- Big records are stored whole as JSON in "body"; what is searched or sorted is read out of it.

CREATE TABLE users (
  id TEXT PRIMARY KEY,
  body TEXT NOT NULL,
  userName TEXT NOT NULL COLLATE NOCASE AS (body ->> 'userName'),
  email TEXT NOT NULL COLLATE NOCASE AS (body ->> 'email'),
  role TEXT NOT NULL AS (body ->> 'role'),
  createdAt INTEGER NOT NULL AS (body ->> 'createdAt')
) STRICT;
CREATE UNIQUE INDEX usersByName ON users (userName);
CREATE INDEX usersByEmail ON users (email);

-- How a user signs in. A pupil whom a coach has entered by hand has no row here.
CREATE TABLE identities (
  issuer TEXT NOT NULL,
  subject TEXT NOT NULL,
  userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
  PRIMARY KEY (issuer, subject)
) STRICT, WITHOUT ROWID;
CREATE INDEX identitiesByUser ON identities (userId);

-- A login is the chain of refresh tokens that began with one sign-in.
CREATE TABLE refreshTokens (
  hash TEXT PRIMARY KEY,
  loginId TEXT NOT NULL,
  userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
  parentHash TEXT,
  isReplaced INTEGER NOT NULL DEFAULT 0,
  expiresAt INTEGER NOT NULL
) STRICT, WITHOUT ROWID;
CREATE INDEX refreshTokensByLogin ON refreshTokens (loginId);
CREATE INDEX refreshTokensByUser ON refreshTokens (userId);

-- The people who have a password at the local sign-in page.
CREATE TABLE passwords (
  provider TEXT NOT NULL,
  email TEXT NOT NULL COLLATE NOCASE,
  subject TEXT NOT NULL UNIQUE,
  hash TEXT NOT NULL,
  PRIMARY KEY (provider, email)
) STRICT, WITHOUT ROWID;

CREATE TRIGGER forgetPassword AFTER DELETE ON identities BEGIN
  DELETE FROM passwords WHERE subject = old.subject;
END;

CREATE TABLE images (
  name TEXT PRIMARY KEY,
  ownerId TEXT REFERENCES users ON DELETE CASCADE,
  type TEXT NOT NULL,
  content BLOB NOT NULL
) STRICT;
CREATE INDEX imagesByOwner ON images (ownerId);
