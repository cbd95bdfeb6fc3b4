-- Devices forget what they hold of a deleted account, and keep it for one that a restored backup lacks.
-- A digest of its id tells the two apart, and names nobody.
CREATE TABLE deletedAccounts (digest TEXT PRIMARY KEY) STRICT, WITHOUT ROWID;
