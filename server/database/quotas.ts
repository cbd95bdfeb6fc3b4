import type { DatabaseSync } from 'node:sqlite'

interface Quota {
  /** Where it is not the quota's name. */
  table?: string
  /** SQL over the columns of `row`. Rows without an owner don't count. */
  owner: string
  content: string
  megabytes: number
  /** Whether everything else that the user has stored counts too. */
  isTotal?: boolean
}

/** What one user can have stored. Twenty years of daily training are about 60 MB. */
const quotas: Record<string, Quota> = {
  workouts: { owner: 'row.userId', content: 'row.body', megabytes: 128 },
  routines: { owner: 'row.userId', content: 'row.body', megabytes: 16 },
  plans: { owner: 'row.userId', content: 'row.body', megabytes: 64 },
  planSessions: { owner: 'row.userId', content: 'row.body', megabytes: 16 },
  relations: { owner: 'row.trainerId', content: 'row.body', megabytes: 16 },
  messages: { owner: 'row.senderId', content: 'row.content', megabytes: 64 },
  comments: { owner: 'row.userId', content: 'row.content', megabytes: 16 },
  weights: { owner: 'row.userId', content: 'NULL', megabytes: 4 },
  measurements: { owner: 'row.userId', content: 'NULL', megabytes: 8 },
  bands: { owner: 'row.userId', content: 'row.description', megabytes: 1 },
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

/** Counted at each start and then kept by triggers, so that no way of writing can forget it. */
export function keepQuotas(connection: DatabaseSync) {
  connection.exec(`CREATE TEMP TABLE usage (
    owner TEXT NOT NULL, kind TEXT, bytes INTEGER, PRIMARY KEY (owner, kind)
  ) WITHOUT ROWID`)
  for (const [kind, quota] of Object.entries(quotas)) connection.exec(bookkeeping(kind, quota))
}

function bookkeeping(kind: string, quota: Quota): string {
  const { table = kind, owner, content, megabytes, isTotal = false } = quota
  const ownerOf = (row: string) => owner.replaceAll('row.', `${row}.`)
  const sizeOf = (row: string) =>
    `(ifnull(octet_length(${content.replace('row.', `${row}.`)}), 0) + ${bytesPerRow})`
  const book = (sign: '+' | '-', row: string, from = '') => `
    INSERT INTO usage SELECT ${ownerOf(row)}, '${kind}', ${sign}${sizeOf(row)} ${from}
    WHERE ${ownerOf(row)} IS NOT NULL
    ON CONFLICT DO UPDATE SET bytes = bytes + excluded.bytes;`
  const refuseIf = (condition: string) => `
    SELECT raise(ABORT, '${full}') FROM usage
      WHERE owner = ${ownerOf('new')} ${isTotal ? '' : `AND kind = '${kind}'`}
      GROUP BY owner HAVING sum(bytes) > ${megabytes * 2 ** 20} AND ${condition};`
  const hasGrown = `${sizeOf('new')} > ${sizeOf('old')} + ${correctionBytes}`
  // No others: every logged workout raises the counts of its exercises, which must cost nothing here.
  const columns = Array.from(`${owner} ${content}`.matchAll(/row\.(\w+)/g), ([, name]) => name)
  const hasMoved = `${ownerOf('new')} IS NOT ${ownerOf('old')}`

  return `${book('+', table, `FROM ${table}`)}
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
