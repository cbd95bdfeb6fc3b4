-- Every token of a login bears the key that its user had then. A new password changes the key, and
-- so ends also those logins of which a restored backup knows nothing.
ALTER TABLE users ADD COLUMN loginKey TEXT NOT NULL DEFAULT '';
