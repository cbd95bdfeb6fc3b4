CREATE TABLE follows (
  followerId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
  followedId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
  -- ACCEPTED or REQUESTED.
  status TEXT NOT NULL,
  PRIMARY KEY (followerId, followedId)
) STRICT;
CREATE INDEX followers ON follows (followedId);

CREATE TABLE posts (
  id TEXT PRIMARY KEY,
  userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
  workoutId TEXT NOT NULL UNIQUE REFERENCES workouts ON DELETE CASCADE,
  createdAt INTEGER NOT NULL,
  image TEXT
) STRICT;
CREATE INDEX postsByTime ON posts (createdAt);
CREATE INDEX postsByUser ON posts (userId, createdAt);

CREATE TRIGGER dropPicture AFTER DELETE ON posts BEGIN
  DELETE FROM images WHERE name = old.image;
END;

CREATE TABLE comments (
  id TEXT PRIMARY KEY,
  postId TEXT NOT NULL REFERENCES posts ON DELETE CASCADE,
  userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
  createdAt INTEGER NOT NULL,
  content TEXT NOT NULL
) STRICT;
CREATE INDEX commentsByPost ON comments (postId, createdAt);
CREATE INDEX commentsByUser ON comments (userId);

-- Of a post or of a comment.
CREATE TABLE likes (
  userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
  postId TEXT REFERENCES posts ON DELETE CASCADE,
  commentId TEXT REFERENCES comments ON DELETE CASCADE,
  UNIQUE (postId, userId),
  UNIQUE (commentId, userId)
) STRICT;
CREATE INDEX likesByUser ON likes (userId);
