-- For the counters that administrators watch live.
CREATE INDEX userCounters ON users (body ->> 'osType', body ->> 'passedOnboarding', id);
