// Runs in the browser: a store with a long history, kept as the app keeps its own.
import { createStore } from 'zustand/vanilla'
import type { WorkoutDto } from '#/api'
import { storage } from '#/platform/storage'
import { persist } from '#/services/storage/persisted'
import { randomId } from '#/utils/ids'
import { range } from '#/utils/lists'
import { longHistory } from '../history'
import { duration } from '../results'

const exerciseIds = range(300).map(randomId)
const store = createStore<{ history: WorkoutDto[] }>(() => ({ history: [] }))

export const restore = () =>
  duration(async () => {
    await storage.ready()
    persist(store, { name: 'history-storage' })
  })

export const count = () => store.getState().history.length

export function write(count: number) {
  const history = longHistory(count, exerciseIds)
  return duration(() => store.setState({ history }))
}

export function add() {
  const [workout] = longHistory(1, exerciseIds)
  return duration(() => store.setState(({ history }) => ({ history: [workout!, ...history] })))
}

export function addAndReload() {
  // Later, so that whoever asked for it gets an answer from this page.
  setTimeout(() => {
    add()
    location.reload()
  })
}
