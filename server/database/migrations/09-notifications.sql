-- The entries of a user's list. Each goes with the record that it is about.
CREATE TABLE notifications (
  id TEXT PRIMARY KEY,
  userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
  senderId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
  type TEXT NOT NULL,
  content TEXT NOT NULL,
  sentDate INTEGER NOT NULL,
  readDate INTEGER,
  commentId TEXT REFERENCES comments ON DELETE CASCADE,
  postId TEXT REFERENCES posts ON DELETE CASCADE,
  relationId TEXT REFERENCES relations ON DELETE CASCADE,
  assignmentId TEXT REFERENCES assignments ON DELETE CASCADE,
  workoutId TEXT REFERENCES workouts ON DELETE CASCADE
) STRICT;
CREATE INDEX notificationsByTime ON notifications (userId, sentDate);
CREATE INDEX notificationsBySender ON notifications (senderId);
CREATE INDEX notificationsByComment ON notifications (commentId) WHERE commentId IS NOT NULL;
CREATE INDEX notificationsByPost ON notifications (postId) WHERE postId IS NOT NULL;
CREATE INDEX notificationsByRelation ON notifications (relationId) WHERE relationId IS NOT NULL;
CREATE INDEX notificationsByAssignment ON notifications (assignmentId) WHERE assignmentId IS NOT NULL;
CREATE INDEX notificationsByWorkout ON notifications (workoutId) WHERE workoutId IS NOT NULL;
