-- A mark of every write to a workout, routine or plan session, to know it when it comes again.
-- Marks outlive their record.
CREATE TABLE deviceWrites (
  kind TEXT NOT NULL,
  recordId TEXT NOT NULL,
  mark TEXT NOT NULL,
  userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
  PRIMARY KEY (kind, recordId, mark)
) STRICT, WITHOUT ROWID;
CREATE INDEX deviceWritesByUser ON deviceWrites (userId);
