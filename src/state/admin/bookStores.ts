/*
 * Builds three separate counters from one factory, each starting at 40, and hands just one of them
 * to `persist`.
 */
import { createStore } from 'zustand/vanilla'
import { persist } from '#/services/storage/persisted'

export interface Books {
  amount: number
  updateAmount(amount: number): void
  incrementAmount(): void
}

const createBookStore = () =>
  createStore<Books>()((set) => ({
    amount: 40,
    updateAmount: (amount) => set({ amount }),
    // Reads the amount at the time of the call, so two calls in a row add 2.
    incrementAmount: () => set(({ amount }) => ({ amount: amount + 1 })),
  }))

/** The playground's three instances of one store. */
export const bookStores = {
  persisted: createBookStore(),
  first: createBookStore(),
  second: createBookStore(),
}

persist(bookStores.persisted, { name: 'book-storage' })
