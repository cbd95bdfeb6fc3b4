-- Earlier versions left deleted texts legible in the free parts of the file. No transaction can hold
-- what removes them.
COMMIT;
VACUUM;
BEGIN;
