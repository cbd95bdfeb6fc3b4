-- Who has followed the registration link of a pupil without a login and has not answered yet. The
-- relation's coach learns of them only if they accept.
CREATE TABLE openedInvitations (
  relationId TEXT NOT NULL REFERENCES relations ON DELETE CASCADE,
  userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
  PRIMARY KEY (relationId, userId)
) STRICT, WITHOUT ROWID;
CREATE INDEX openedInvitationsByUser ON openedInvitations (userId);
