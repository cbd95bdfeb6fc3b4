import type { DatabaseSync } from 'node:sqlite'

interface Quota {
  /** Where it is not the quota's name. */
  table?: string
  /** SQL over the columns of `row`. Rows without an owner don't count. */
  owner: string
  content: string
  megabytes: number
  /** What a row counts at least: many short ones cost more time than room. */
  leastBytes?: number
  /** Whether everything else that the user has stored counts too. */
  isTotal?: boolean
}

const leastBytes = 4096

/** What one user can have stored. Twenty years of daily training are about 60 MB. */
const quotas: Record<string, Quota> = {
  workouts: { owner: 'row.userId', content: 'row.body', megabytes: 128, leastBytes },
  routines: { owner: 'row.userId', content: 'row.body', megabytes: 16, leastBytes },
  plans: { owner: 'row.userId', content: 'row.body', megabytes: 64, leastBytes },
  planSessions: { owner: 'row.userId', content: 'row.body', megabytes: 16, leastBytes },
  folders: { owner: 'row.userId', content: 'row.name', megabytes: 1 / 4 },
  // Twenty years of them are about 8 MB.
  deviceWrites: { owner: 'row.userId', content: 'NULL', megabytes: 32 },
  relations: { owner: 'row.trainerId', content: 'row.body', megabytes: 8, leastBytes },
  assignments: {
    // When one of the two is deleted, this goes with it, and the other still tells.
    owner: `ifnull((SELECT userId FROM plans WHERE id = row.planId),
      (SELECT trainerId FROM relations WHERE id = row.relationId))`,
    content: 'row.notes',
    megabytes: 4,
  },
  openedInvitations: { owner: 'row.userId', content: 'NULL', megabytes: 1 / 16 },
  follows: { owner: 'row.followerId', content: 'NULL', megabytes: 1 },
  messages: { owner: 'row.senderId', content: 'row.content', megabytes: 64 },
  comments: { owner: 'row.userId', content: 'row.content', megabytes: 16 },
  weights: { owner: 'row.userId', content: 'NULL', megabytes: 4 },
  measurements: { owner: 'row.userId', content: 'NULL', megabytes: 8 },
  bands: { owner: 'row.userId', content: 'concat(row.name, row.description)', megabytes: 1 },
  devices: { owner: 'row.userId', content: 'row.body', megabytes: 1 },
  refreshTokens: { owner: 'row.userId', content: 'NULL', megabytes: 8 },
  // Pictures get what is left of the account's room, and take none from the workouts.
  images: { owner: 'row.ownerId', content: 'row.content', megabytes: 512, isTotal: true },
  exercises: { owner: 'iif(row.isPublic, NULL, row.addedBy)', content: 'row.body', megabytes: 2 },
  // Every device fetches these. There is room for some 150.
  publicExercises: {
    table: 'exercises',
    owner: "iif(row.isPublic AND NOT row.body ->> 'isVerified', row.addedBy, NULL)",
    content: 'row.body',
    megabytes: 1 / 8,
  },
}

/** For the other columns. */
const bytesPerRow = 200

/** The backend's own corrections, such as a record's flag, pass also when the room is used up. */
const correctionBytes = 64

const full = 'quota used up'

export function isQuotaFailure({ message }: Error): boolean {
  return message === full
}

/**
 * Counted at each start and then kept by triggers, so that no way of writing can forget it. Whoever is
 * over a limit at the start, because it is new, can add an eighth of it: `extra`.
 */
export function keepQuotas(connection: DatabaseSync) {
  const bookPupil = (row: string, from = '') => `
    INSERT OR REPLACE INTO pupilRecords SELECT ${row}.pupilId, ${row}.trainerId ${from}
    WHERE ${row}.pupilId NOT IN (SELECT userId FROM identities);`
  connection.exec(`
    CREATE TEMP TABLE usage (
      owner TEXT NOT NULL, kind TEXT, bytes INTEGER, extra INTEGER DEFAULT 0, PRIMARY KEY (owner, kind)
    ) WITHOUT ROWID;
    -- Pupils without a login. They are records of their coach, with all that is logged for them.
    CREATE TEMP TABLE pupilRecords (id TEXT PRIMARY KEY, coachId TEXT) WITHOUT ROWID;
    ${bookPupil('relations', 'FROM relations')}
    CREATE TEMP TRIGGER pupilAdded AFTER INSERT ON relations BEGIN ${bookPupil('new')} END`)
  for (const [kind, quota] of Object.entries(quotas)) connection.exec(bookkeeping(kind, quota))
}

function bookkeeping(kind: string, quota: Quota): string {
  const { table = kind, owner, content, megabytes, leastBytes = 0, isTotal = false } = quota
  const limit = megabytes * 2 ** 20
  const ownerOf = (row: string) => {
    const id = owner.replaceAll('row.', `${row}.`)
    return `ifnull((SELECT coachId FROM pupilRecords WHERE id = ${id}), ${id})`
  }
  const sizeOf = (row: string) => {
    const bytes = `octet_length(${content.replaceAll('row.', `${row}.`)})`
    return `max(ifnull(${bytes}, 0) + ${bytesPerRow}, ${leastBytes})`
  }
  const book = (sign: '+' | '-', row: string, from = '') => `
    INSERT INTO usage (owner, kind, bytes) SELECT ${ownerOf(row)}, '${kind}', ${sign}${sizeOf(row)} ${from}
    WHERE ${ownerOf(row)} IS NOT NULL
    ON CONFLICT DO UPDATE SET bytes = bytes + excluded.bytes;`
  const refuseIf = (condition: string) => `
    SELECT raise(ABORT, '${full}') FROM usage
      WHERE owner = ${ownerOf('new')} ${isTotal ? '' : `AND kind = '${kind}'`}
      GROUP BY owner HAVING sum(bytes) > ${limit} + sum(extra) AND ${condition};`
  const hasGrown = `${sizeOf('new')} > ${sizeOf('old')} + ${correctionBytes}`
  // No others: every logged workout raises the counts of its exercises, which must cost nothing here.
  const columns = Array.from(`${owner} ${content}`.matchAll(/row\.(\w+)/g), ([, name]) => name)
  const hasMoved = `${ownerOf('new')} IS NOT ${ownerOf('old')}`

  return `${book('+', table, `FROM ${table}`)}
    UPDATE usage SET extra = bytes - ${limit} * 7 / 8 WHERE kind = '${kind}' AND bytes > ${limit};
    CREATE TEMP TRIGGER ${kind}Added AFTER INSERT ON ${table} BEGIN
      ${book('+', 'new')} ${refuseIf('true')}
    END;
    CREATE TEMP TRIGGER ${kind}Changed AFTER UPDATE OF ${columns.join(', ')} ON ${table} BEGIN
      ${book('-', 'old')} ${book('+', 'new')}
      ${refuseIf(`(${hasGrown} OR ${hasMoved})`)}
    END;
    CREATE TEMP TRIGGER ${kind}Removed AFTER DELETE ON ${table} BEGIN
      ${book('-', 'old')}
    END;`
}
