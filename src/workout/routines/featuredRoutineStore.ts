import { create } from 'zustand'
import type { FeaturedRoutineDto } from '#/api'
import { persist } from '#/services/storage/persisted'

interface FeaturedRoutineStore {
  routines: FeaturedRoutineDto[]
}

/** Routines that the backend offers to everybody, so they outlive a sign-out. */
export const useFeaturedRoutineStore = create<FeaturedRoutineStore>()(() => ({ routines: [] }))

persist(useFeaturedRoutineStore, { name: 'featured-routine-storage' })
