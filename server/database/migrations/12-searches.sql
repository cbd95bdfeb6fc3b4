-- For statements that went through everybody's records.
CREATE INDEX planSessionsByPlan ON planSessions (body ->> 'workoutPlanId');
CREATE INDEX usersByPhone ON users (body ->> 'deviceToken') WHERE body ->> 'deviceToken' IS NOT NULL;

-- All that a search for people reads, so that it need not go through the accounts themselves. SQLite
-- sees that only while the statement spells each member as it stands here.
CREATE INDEX userNames ON users (
  body ->> 'createdAt', body ->> 'userName', body ->> 'displayName', body ->> 'role',
  body ->> 'isPublicProfile', id
);

-- SQLite uses an index with a condition only where a statement repeats that very condition.
DROP INDEX featuredPlans;
CREATE INDEX featuredPlans ON plans (isFeatured);
DROP INDEX sentRecords;
DROP INDEX messagesBySender;
CREATE INDEX messagesBySender ON messages (senderId, contentType);
