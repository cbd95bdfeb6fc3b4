CREATE TABLE exercises (
  id TEXT PRIMARY KEY,
  body TEXT NOT NULL,
  -- How often it was used before anybody logged it here.
  baseCount INTEGER NOT NULL DEFAULT 0,
  workoutCount INTEGER NOT NULL DEFAULT 0,
  -- Where it has gone; always an exercise that is not merged itself.
  mergedInto TEXT REFERENCES exercises,
  addedBy TEXT AS (body ->> 'addedBy'),
  isPublic INTEGER NOT NULL AS (body ->> 'isPublic')
) STRICT;
CREATE INDEX exercisesByAuthor ON exercises (addedBy);
CREATE INDEX mergedExercises ON exercises (mergedInto) WHERE mergedInto IS NOT NULL;

-- Others use them too, so they stay.
CREATE TRIGGER keepExercises BEFORE DELETE ON users BEGIN
  UPDATE exercises SET body = json_remove(body, '$.addedBy') WHERE addedBy = old.id;
END;

CREATE TABLE exerciseLikes (
  exerciseId TEXT NOT NULL REFERENCES exercises ON DELETE CASCADE,
  userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
  isLiked INTEGER NOT NULL,
  PRIMARY KEY (exerciseId, userId)
) STRICT, WITHOUT ROWID;
CREATE INDEX exerciseLikesByUser ON exerciseLikes (userId);

CREATE TABLE workouts (
  id TEXT PRIMARY KEY,
  userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
  body TEXT NOT NULL,
  startedAt INTEGER NOT NULL AS (CAST(body ->> 'startedAt' AS INTEGER)),
  routineId TEXT AS (body ->> 'routineId')
) STRICT;
CREATE INDEX workoutsByTime ON workouts (userId, startedAt, id);
CREATE INDEX workoutsByRoutine ON workouts (routineId) WHERE routineId IS NOT NULL;

-- What each workout holds of each exercise, to find records without reading the whole history.
-- Merged exercises stand under the one that they went to.
CREATE TABLE exerciseLogs (
  userId TEXT NOT NULL,
  exerciseId TEXT NOT NULL,
  startedAt INTEGER NOT NULL,
  workoutId TEXT NOT NULL REFERENCES workouts ON DELETE CASCADE,
  -- Weight and repetitions of each set: [[60, 8], ...]
  sets TEXT NOT NULL,
  -- The best value of each measure up to this workout, and which of its sets is a record.
  best TEXT,
  holders TEXT,
  PRIMARY KEY (userId, exerciseId, startedAt, workoutId)
) STRICT, WITHOUT ROWID;
CREATE INDEX exerciseLogsByWorkout ON exerciseLogs (workoutId);
CREATE INDEX exerciseLogsByExercise ON exerciseLogs (exerciseId);

CREATE TRIGGER countLog AFTER INSERT ON exerciseLogs BEGIN
  UPDATE exercises SET workoutCount = workoutCount + 1 WHERE id = new.exerciseId;
END;
CREATE TRIGGER uncountLog AFTER DELETE ON exerciseLogs BEGIN
  UPDATE exercises SET workoutCount = workoutCount - 1 WHERE id = old.exerciseId;
END;
