-- Of equal one-rep maxes the one with the greater volume is the record now. Without its best results
-- a history is judged from its beginning when something next changes in it.
UPDATE exerciseLogs SET best = NULL;
