import { readdirSync, readFileSync } from 'node:fs'
import { DatabaseSync, type SQLInputValue } from 'node:sqlite'
import { simplifyQuery } from '#/utils/texts'
import { keepQuotas } from './quotas'

type Value = SQLInputValue | boolean | undefined

const LOG_LIFE = 1000

const migrations = new URL('./migrations/', import.meta.url)

/**
 * Statements are template texts whose values become parameters:
 * `` database.all<Band>`SELECT * FROM bands WHERE userId = ${id}` ``.
 * `Row` is taken at its word.
 */
export class Database {
  private readonly connection: DatabaseSync
  private readonly statements
  private afterwards: (() => void)[] = []
  private emptying: NodeJS.Timeout | undefined

  constructor(path: string) {
    this.connection = new DatabaseSync(path)
    this.connection.exec(`
      PRAGMA journal_mode = WAL;
      PRAGMA foreign_keys = ON;
      PRAGMA secure_delete = ON;
    `)
    // For a migration.
    this.connection.function('simplifyQuery', (text) => simplifyQuery(String(text)))
    migrate(this.connection)
    this.emptyLog()
    keepQuotas(this.connection)
    this.statements = this.connection.createTagStore()
  }

  all<Row>(sql: TemplateStringsArray, ...values: Value[]): Row[] {
    return this.statements.all(sql, ...values.map(bindable)) as Row[]
  }

  get<Row>(sql: TemplateStringsArray, ...values: Value[]): Row | undefined {
    return this.statements.get(sql, ...values.map(bindable)) as Row | undefined
  }

  /** For long results that are rarely read to the end. Write only after the last row was read. */
  iterate<Row>(sql: TemplateStringsArray, ...values: Value[]): Iterable<Row> {
    return this.statements.iterate(sql, ...values.map(bindable)) as Iterable<Row>
  }

  /** Gives the number of changed rows. */
  run(sql: TemplateStringsArray, ...values: Value[]): number {
    if (!this.connection.isTransaction) {
      throw new Error('Async handlers write inside database.transaction')
    }
    return Number(this.statements.run(sql, ...values.map(bindable)).changes)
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

  /** SQLite's log still holds what the latest transactions have deleted. */
  private emptyLogSoon() {
    this.emptying ??= setTimeout(() => this.emptyLog(), LOG_LIFE).unref()
  }

  private emptyLog() {
    clearTimeout(this.emptying)
    this.emptying = undefined
    const result = this.connection.prepare('PRAGMA wal_checkpoint(TRUNCATE)').get()
    // Another process is reading, such as a backup.
    if (result?.busy) this.emptyLogSoon()
  }
}

function bindable(value: Value): SQLInputValue {
  return typeof value === 'boolean' ? Number(value) : (value ?? null)
}

/** Runs the numbered files that this database has not seen. */
function migrate(connection: DatabaseSync) {
  const files = readdirSync(migrations).sort()
  const done = Number(connection.prepare('PRAGMA user_version').get()?.user_version)
  if (done > files.length) throw new Error('The data folder belongs to a newer version')
  for (const [index, file] of files.entries()) {
    if (index < done) continue
    connection.exec(`
      BEGIN;
      ${readFileSync(new URL(file, migrations), 'utf8')}
      PRAGMA user_version = ${index + 1};
      COMMIT;
    `)
  }
}
