-- What others have logged stays for them, without its author. Nothing else of a deleted account does.
DROP TRIGGER keepExercises;
CREATE TRIGGER leaveExercises BEFORE DELETE ON users BEGIN
  DELETE FROM exercises WHERE addedBy = old.id AND body ->> 'isVerified' IS NOT 1
    AND mergedInto IS NULL
    AND NOT EXISTS (SELECT 1 FROM exercises AS merged WHERE merged.mergedInto = exercises.id)
    AND NOT EXISTS (SELECT 1 FROM exerciseLogs WHERE exerciseId = exercises.id AND userId <> old.id);
  UPDATE exercises SET body = json_remove(body, '$.addedBy') WHERE addedBy = old.id;
  DELETE FROM devices WHERE userId = old.id;
END;
CREATE TRIGGER dropExercisePicture AFTER DELETE ON exercises BEGIN
  DELETE FROM images WHERE name = old.body ->> 'image';
END;

-- A message with a picture holds "/images/" and its name.
CREATE TRIGGER dropWithdrawnPicture AFTER UPDATE OF content ON messages
WHEN old.contentType = 'Image' AND new.content = '' BEGIN
  DELETE FROM images WHERE ownerId = old.senderId
    AND name = substr(old.content, 9);
END;
CREATE TRIGGER dropSentPicture AFTER DELETE ON messages WHEN old.contentType = 'Image' BEGIN
  DELETE FROM images WHERE ownerId = old.senderId
    AND name = substr(old.content, 9);
END;

-- The same for what was deleted, and for whom a profile was closed, before this version.
DELETE FROM exercises WHERE addedBy IS NULL AND NOT isPublic AND mergedInto IS NULL
  AND NOT EXISTS (SELECT 1 FROM exercises AS merged WHERE merged.mergedInto = exercises.id)
  AND NOT EXISTS (SELECT 1 FROM exerciseLogs WHERE exerciseId = exercises.id);
DELETE FROM images
WHERE ownerId IN (SELECT senderId FROM messages WHERE contentType = 'Image' AND status = 'Deleted')
  AND name NOT IN (SELECT body ->> 'photo' FROM users WHERE body ->> 'photo' IS NOT NULL)
  AND name NOT IN (SELECT body ->> 'image' FROM plans WHERE body ->> 'image' IS NOT NULL)
  AND name NOT IN (SELECT image FROM posts WHERE image IS NOT NULL)
  AND NOT EXISTS (SELECT 1 FROM messages WHERE senderId = ownerId AND instr(content, name));
UPDATE follows SET status = 'REQUESTED'
WHERE followedId IN (SELECT id FROM users WHERE NOT body ->> 'isPublicProfile');
