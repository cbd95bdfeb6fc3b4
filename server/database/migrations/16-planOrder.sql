-- The list of a user's plans needs their times, which would be read out of every plan.
DROP INDEX plansByUser;
CREATE INDEX plansByTime ON plans (userId, createdAt, id);
