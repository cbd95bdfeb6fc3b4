import { accessSync, constants, existsSync, readdirSync, readFileSync } from 'node:fs'
import { DatabaseSync, type SQLInputValue, type StatementSync } from 'node:sqlite'
import { simplifyQuery } from '#/utils/texts'
import { explained, HostProblem, tellHost } from '../host/hostProblem'
import { keepQuotas } from './quotas'

type Value = SQLInputValue | boolean | undefined

/** How long deleted texts may stay in SQLite's log, in milliseconds. */
const LOG_LIFE = 1000

/** A database that has seen so many migrations overwrites what is deleted. */
const FIRST_TO_OVERWRITE = 14

const migrations = new URL('./migrations/', import.meta.url)

/** How long a statement waits for another process that writes, in milliseconds. */
const PATIENCE = 2000

/**
 * Statements are template texts whose values become parameters:
 * `` database.all<Band>`SELECT * FROM bands WHERE userId = ${id}` ``.
 * Nothing checks that the rows are what `Row` says.
 */
export class Database {
  private readonly connection: DatabaseSync
  /**
   * By their place in the code. The tag store of Node 24 would keep the file open after `close`,
   * and no other process could claim it.
   */
  private readonly statements = new Map<TemplateStringsArray, StatementSync>()
  private afterwards: (() => void)[] = []
  private emptying: NodeJS.Timeout | undefined

  /** Only the backend itself may bring its data to the present version: an earlier one can't go back. */
  constructor(path: string, { mayMigrate = true } = {}) {
    this.connection = new DatabaseSync(path, { timeout: PATIENCE })
    this.connection.exec(`
      PRAGMA journal_mode = WAL;
      PRAGMA foreign_keys = ON;
      PRAGMA secure_delete = ON;
      PRAGMA temp_store = MEMORY;
    `)
    // For `13-names.sql`.
    this.connection.function('simplifyQuery', (text) => simplifyQuery(String(text)))
    migrate(this.connection, mayMigrate)
    this.emptyLog()
    keepQuotas(this.connection)
  }

  all<Row>(sql: TemplateStringsArray, ...values: Value[]): Row[] {
    return this.prepared(sql).all(...values.map(bindable)) as Row[]
  }

  get<Row>(sql: TemplateStringsArray, ...values: Value[]): Row | undefined {
    return this.prepared(sql).get(...values.map(bindable)) as Row | undefined
  }

  /** What stands in the first column of the first row. */
  value<T>(sql: TemplateStringsArray, ...values: Value[]): T | undefined {
    return Object.values(this.get<Record<string, T>>(sql, ...values) ?? {})[0]
  }

  /** For long results that are rarely read to the end. Write only after the last row was read. */
  iterate<Row>(sql: TemplateStringsArray, ...values: Value[]): Iterable<Row> {
    return this.prepared(sql).iterate(...values.map(bindable)) as Iterable<Row>
  }

  /** Gives the number of changed rows. */
  run(sql: TemplateStringsArray, ...values: Value[]): number {
    if (!this.connection.isTransaction) {
      throw new Error('Async handlers write inside database.transaction')
    }
    return Number(this.prepared(sql).run(...values.map(bindable)).changes)
  }

  /** All or nothing. Inside another transaction it belongs to that one. */
  transaction<T>(work: () => T): T {
    if (this.connection.isTransaction) return work()
    this.connection.exec('BEGIN')
    try {
      const result = work()
      if (result instanceof Promise) throw new Error('A transaction cannot wait for a promise')
      this.connection.exec('COMMIT')
      this.emptyLogSoon()
      for (const task of this.afterwards) task()
      return result
    } finally {
      this.afterwards = []
      if (this.connection.isTransaction) this.connection.exec('ROLLBACK')
    }
  }

  /** For messages to the outside, which must not tell of a change that is then undone. */
  afterCommit(task: () => void) {
    this.afterwards.push(task)
  }

  close() {
    this.emptyLog()
    clearTimeout(this.emptying)
    this.connection.close()
  }

  private emptyLogSoon() {
    this.emptying ??= setTimeout(() => this.emptyLog(), LOG_LIFE).unref()
  }

  private emptyLog() {
    clearTimeout(this.emptying)
    this.emptying = undefined
    // Nobody waits for another process that is reading, such as a backup.
    this.connection.exec('PRAGMA busy_timeout = 0')
    try {
      const result = this.connection.prepare('PRAGMA wal_checkpoint(TRUNCATE)').get()
      if (result?.busy) this.emptyLogSoon()
    } catch (failure) {
      // Nothing is lost: what a full disk refuses stays in the log until there is room.
      tellHost(explained(failure as Error, this.connection.location()!).message)
      this.emptyLogSoon()
    } finally {
      this.connection.exec(`PRAGMA busy_timeout = ${PATIENCE}`)
    }
  }

  private prepared(sql: TemplateStringsArray): StatementSync {
    const statement = this.statements.get(sql) ?? this.connection.prepare(sql.join('?'))
    this.statements.set(sql, statement)
    return statement
  }
}

function bindable(value: Value): SQLInputValue {
  return typeof value === 'boolean' ? Number(value) : (value ?? null)
}

/** Runs the numbered files that this database has not seen: all of them, or none. */
function migrate(connection: DatabaseSync, mayMigrate: boolean) {
  const files = readdirSync(migrations).sort()
  const done = versionOf(connection)
  const file = connection.location()
  if (done > files.length) {
    throw new HostProblem(
      `${file} belongs to a newer version of Trenvo. Start that one, or put back the copy of the ` +
        'folder that was made before the update.',
    )
  }
  if (done === files.length) return
  if (!mayMigrate) {
    throw new HostProblem(`${file} is not of this version yet. Start the backend once.`)
  }
  // Earlier versions left deleted texts legible in the free parts of the file. This removes them, and
  // runs in no transaction.
  if (done > 0 && done < FIRST_TO_OVERWRITE) connection.exec('VACUUM')
  const steps = files.slice(done).map((name) => readFileSync(new URL(name, migrations), 'utf8'))
  connection.exec(
    ['BEGIN;', ...steps, `PRAGMA user_version = ${files.length};`, 'COMMIT;'].join('\n'),
  )
}

const versionOf = (connection: DatabaseSync) =>
  Number(connection.prepare('PRAGMA user_version').get()?.user_version)

/**
 * The version of a database that nobody else has open; 0 for none. SQLite refuses the lock as long as
 * another process is connected, also one of an earlier version.
 */
export function claim(path: string): number {
  if (!existsSync(path)) return 0
  // Where it may not write, SQLite 3.54 would speak of a broken disk.
  accessSync(path, constants.R_OK | constants.W_OK)
  const connection = new DatabaseSync(path, { timeout: PATIENCE })
  try {
    connection.exec('PRAGMA locking_mode = EXCLUSIVE')
    return versionOf(connection)
  } finally {
    connection.close()
  }
}
