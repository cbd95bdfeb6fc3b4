-- Who coaches whom. "body" holds what the coach keeps about the pupil, and the times.
CREATE TABLE relations (
  id TEXT PRIMARY KEY,
  trainerId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
  pupilId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
  invitationStatus TEXT NOT NULL,
  body TEXT NOT NULL,
  UNIQUE (trainerId, pupilId)
) STRICT;
CREATE INDEX relationsByPupil ON relations (pupilId);

CREATE TABLE chats (
  id TEXT PRIMARY KEY,
  createdAt INTEGER NOT NULL
) STRICT;

CREATE TABLE chatParticipants (
  chatId TEXT NOT NULL REFERENCES chats ON DELETE CASCADE,
  userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
  -- Set while the user has deleted the chat; the next message brings it back.
  hiddenAt INTEGER,
  PRIMARY KEY (chatId, userId)
) STRICT, WITHOUT ROWID;
CREATE INDEX chatParticipantsByUser ON chatParticipants (userId);

-- A chat is between two; without one of them it ends for the other too.
CREATE TRIGGER endChat AFTER DELETE ON chatParticipants BEGIN
  DELETE FROM chats WHERE id = old.chatId;
END;

CREATE TABLE messages (
  id TEXT PRIMARY KEY,
  chatId TEXT NOT NULL REFERENCES chats ON DELETE CASCADE,
  senderId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
  timestamp INTEGER NOT NULL,
  contentType TEXT NOT NULL,
  content TEXT NOT NULL,
  status TEXT NOT NULL,
  statusTimestamp INTEGER NOT NULL,
  replyToMessageId TEXT
) STRICT;
CREATE INDEX messagesByChat ON messages (chatId, timestamp);
CREATE INDEX messagesBySender ON messages (senderId);
CREATE INDEX sentRecords ON messages (content) WHERE contentType IN ('Workout', 'Routine', 'WorkoutProgram');
