-- People reach the backend under different addresses, so a message keeps only a picture's own part. An
-- address elsewhere would show its owner who reads the message.
UPDATE messages SET content = substr(content, -40)
  WHERE contentType = 'Image' AND substr(content, -40, 8) = '/images/';
UPDATE messages SET contentType = 'Text'
  WHERE contentType = 'Image' AND content <> '' AND content NOT LIKE '/images/%';
