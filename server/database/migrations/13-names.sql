-- A search for people looks for a part of any name. It goes through all of them, as `simplifyQuery`
-- writes them, and through nothing else.
ALTER TABLE users ADD COLUMN names TEXT NOT NULL DEFAULT '';
UPDATE users SET names = simplifyQuery(concat_ws(char(10), body ->> 'userName', body ->> 'displayName'));

DROP INDEX userNames;
CREATE INDEX userNames ON users (
  body ->> 'createdAt', names, body ->> 'role', body ->> 'isPublicProfile', id
);
