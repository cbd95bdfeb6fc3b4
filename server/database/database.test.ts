/*
 * Tries `Database` on real SQLite: in memory for the rules of transactions, in a file for the
 * emptying of its log. Each test gets its own database from `open`, which also closes it at the
 * end. Rows of `chats` show what was kept.
 */
import { mkdtempDisposableSync, statSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, it, onTestFinished, vi } from 'vitest'
import { Database } from './database'

function open(path = ':memory:') {
  const database = new Database(path)
  onTestFinished(() => database.close())
  const addChat = (id: string) => database.run`INSERT INTO chats (id, createdAt) VALUES (${id}, 0)`
  const ids = () => database.all<{ id: string }>`SELECT id FROM chats`.map(({ id }) => id)
  return { database, addChat, ids }
}

it('keeps all of a transaction or nothing, and tells others only of what it keeps', () => {
  const { database, addChat, ids } = open()
  const told: string[] = []
  const add = (id: string) => {
    addChat(id)
    // `ids()` runs with the task, not when it is queued. Both messages therefore list both chats,
    // though `first` was queued before `second` was stored.
    database.afterCommit(() => told.push(`${id} of ${ids()}`))
  }
  database.transaction(() => {
    add('first')
    database.transaction(() => add('second'))
  })
  const fail = () => {
    add('third')
    throw new Error('half-way')
  }
  expect(() => database.transaction(fail)).toThrow('half-way')
  // This commit would run the task that `third` queued, had the failed transaction not dropped it.
  database.transaction(() => {})
  expect(ids()).toEqual(['first', 'second'])
  expect(told).toEqual(['first of first,second', 'second of first,second'])
})

it('refuses writes that no transaction holds together', () => {
  const { database, addChat, ids } = open()
  expect(() => addChat('loose')).toThrow('transaction')
  // The insert itself runs, as the function has no `await` before it. Only the promise it returns
  // makes `transaction` throw and roll back.
  expect(() => database.transaction(async () => addChat('waiting'))).toThrow('transaction')
  expect(ids()).toEqual([])
})

it('goes on when its log cannot be emptied, and empties it as soon as it can', () => {
  vi.useFakeTimers()
  vi.spyOn(console, 'error').mockReturnValue()
  const folder = mkdtempDisposableSync(join(tmpdir(), 'trenvo-'))
  // Vitest runs these in reverse order, so the database that `open` registers later is closed
  // before its folder goes.
  onTestFinished(() => {
    vi.useRealTimers()
    folder.remove()
  })
  const path = join(folder.path, 'database')
  const { database, addChat } = open(path)
  database.transaction(() => addChat('new'))
  // A list that is still being read stops SQLite there, as a full disk does.
  const chats = database.iterate`SELECT id FROM chats`[Symbol.iterator]()
  chats.next()
  vi.advanceTimersByTime(1000)
  const logLength = () => statSync(`${path}-wal`).size
  expect(logLength()).toBeGreaterThan(0)
  // Ends the read, so that the attempt scheduled after the failed one can cut the log to 0 bytes.
  chats.return?.()
  vi.advanceTimersByTime(1000)
  expect(logLength()).toBe(0)
})
