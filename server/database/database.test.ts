import { expect, it, onTestFinished } from 'vitest'
import { Database } from './database'

function open() {
  const database = new Database(':memory:')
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
  database.transaction(() => {})
  expect(ids()).toEqual(['first', 'second'])
  expect(told).toEqual(['first of first,second', 'second of first,second'])
})

it('refuses writes that no transaction holds together', () => {
  const { database, addChat, ids } = open()
  expect(() => addChat('loose')).toThrow('transaction')
  expect(() => database.transaction(async () => addChat('waiting'))).toThrow('transaction')
  expect(ids()).toEqual([])
})
