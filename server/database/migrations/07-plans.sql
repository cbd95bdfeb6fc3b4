CREATE TABLE plans (
  id TEXT PRIMARY KEY,
  userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
  body TEXT NOT NULL,
  createdAt INTEGER NOT NULL AS (CAST(body ->> 'createdAt' AS INTEGER)),
  isFeatured INTEGER NOT NULL AS (body ->> 'isFeatured')
) STRICT;
CREATE INDEX plansByUser ON plans (userId);
CREATE INDEX featuredPlans ON plans (isFeatured) WHERE isFeatured;

CREATE TABLE favoritePlans (
  userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
  planId TEXT NOT NULL REFERENCES plans ON DELETE CASCADE,
  PRIMARY KEY (userId, planId)
) STRICT, WITHOUT ROWID;
CREATE INDEX favoritePlansByPlan ON favoritePlans (planId);

-- A coach's plan in the hands of a pupil, for as long as the coaching lasts.
CREATE TABLE assignments (
  id TEXT PRIMARY KEY,
  planId TEXT NOT NULL REFERENCES plans ON DELETE CASCADE,
  relationId TEXT NOT NULL REFERENCES relations ON DELETE CASCADE,
  assignedAt INTEGER NOT NULL,
  notes TEXT,
  UNIQUE (planId, relationId)
) STRICT;
CREATE INDEX assignmentsByRelation ON assignments (relationId);

-- As the app knows them.
CREATE VIEW assignmentRecords AS
  SELECT assignments.id, trainerId, pupilId AS userId, assignedAt, planId AS workoutProgramId, notes
  FROM assignments JOIN relations ON relations.id = relationId;

-- Runs through plans. They outlive their plan, as the workouts do.
CREATE TABLE planSessions (
  id TEXT PRIMARY KEY,
  userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
  body TEXT NOT NULL,
  createdAt INTEGER NOT NULL AS (CAST(body ->> 'createdAt' AS INTEGER))
) STRICT;
CREATE INDEX planSessionsByTime ON planSessions (userId, createdAt);
