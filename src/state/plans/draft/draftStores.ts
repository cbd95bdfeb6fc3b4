/*
 * Builds the two stores that hold a plan draft, one for a plan being made and one for a saved
 * plan. The edits are functions that change a plan in place; here each becomes a store action that
 * runs through immer and puts the new plan in the state. Only the store for new plans is
 * persisted. `newPlan` sets its snapshot aside under the user's id on reset and brings it back on
 * restore.
 */
import { produce } from 'immer'
import { create } from 'zustand'
import type { WorkoutProgramDto } from '#/api'
import type { UserData } from '#/auth/userData'
import { storage } from '#/platform/storage'
import { persist, restoreStore } from '#/services/storage/persisted'
import { type Fields, maybe } from '#/services/storage/shapes'
import { randomId } from '#/utils/ids'
import { isEqualWith } from '#/utils/records'
import { renumber } from '#/workout/arithmetic/supersets'
import type { WorkoutPlanDraft } from '#/workout/plans/draft'
import { mapWorkoutProgramDtoToState } from '#/workout/wire/planMapping'
import { dayEdits } from './dayEdits'
import { detailEdits } from './detailEdits'
import { allDays, allWeeks } from './places'
import { structureEdits } from './structureEdits'

/** An edit changes the plan in place. As an action of the store it takes the other arguments. */
type Edit = (plan: WorkoutPlanDraft, ...values: never[]) => unknown

/**
 * Drops the leading plan from each edit and keeps its result: `removeBlock(plan, blockIndex)` is
 * called as `removeBlock(blockIndex)`.
 */
type Actions<Edits> = {
  [Name in keyof Edits]: Edits[Name] extends (plan: never, ...values: infer Values) => infer Result
    ? (...values: Values) => Result
    : never
}

export interface WorkoutProgramEditorState
  extends Actions<typeof detailEdits & typeof structureEdits & typeof dayEdits> {
  isEditMode: boolean
  workoutPlan: WorkoutPlanDraft
  loadWorkoutProgramDto(plan: WorkoutProgramDto): void
  /** Empties the draft. One that edits a saved plan goes on doing so, and leaves it in its folder. */
  clear(): void
  reset(): void
}

/**
 * Both stores start from this one object and `reset` returns to it. Edits leave it untouched,
 * since immer writes to a copy, so it also serves to tell whether a draft has anything in it.
 */
const emptyPlan: WorkoutPlanDraft = {
  loadIndicator: 'RIR',
  name: {},
  description: {},
  advancementLevels: [],
  workoutGoals: [],
  workoutTypes: [],
  isFeatured: false,
  image: null,
  blocks: [{ sequence: 1, name: {}, weeks: [] }],
}

/** Weeks and days are counted through the whole plan. */
function renumberPlan(plan: WorkoutPlanDraft) {
  // New blocks, weeks and days carry sequence 0 until this runs. A block with weeks of 3 and 1
  // days, then one with a week of 1 day, get the weeks 1 to 3 and the days 1 to 5.
  renumber(plan.blocks)
  renumber(allWeeks(plan))
  renumber(allDays(plan))
}

function createEditorStore({ editsSavedPlans }: { editsSavedPlans: boolean }) {
  return create<WorkoutProgramEditorState>()((set, get) => {
    function actionsOf<Edits extends Record<string, Edit>>(edits: Edits, finish?: Edit) {
      const actionOf =
        (edit: Edit) =>
        (...values: never[]) => {
          // Kept outside the recipe, because `produce` gives back the plan, while a caller of
          // `addWorkout` needs the index it returned. A result has to be a plain value, as parts
          // of the draft are revoked once `produce` ends.
          let result: unknown
          const workoutPlan = produce(get().workoutPlan, (plan) => {
            result = edit(plan, ...values)
            // Part of the same recipe as the edit, so subscribers don't see a plan that is still
            // to be renumbered.
            finish?.(plan)
          })
          set({ workoutPlan })
          return result
        }
      const actions = Object.entries(edits).map(([name, edit]) => [name, actionOf(edit)])
      return Object.fromEntries(actions) as Actions<Edits>
    }

    return {
      isEditMode: false,
      workoutPlan: emptyPlan,
      ...actionsOf(detailEdits),
      ...actionsOf(structureEdits, renumberPlan),
      ...actionsOf(dayEdits),

      loadWorkoutProgramDto(plan) {
        const { workoutPlan } = mapWorkoutProgramDtoToState(plan)
        // Laid over the mapped plan, so that a clone isn't tied to the saved plan or its folder
        // and isn't featured.
        const clone = { id: undefined, workoutProgramFolderId: undefined, isFeatured: false }
        set({
          isEditMode: editsSavedPlans,
          workoutPlan: editsSavedPlans ? workoutPlan : { ...workoutPlan, ...clone },
        })
      },

      clear() {
        const { id, workoutProgramFolderId } = get().workoutPlan
        set({ workoutPlan: id ? { ...emptyPlan, id, workoutProgramFolderId } : emptyPlan })
      },

      reset: () => set({ isEditMode: false, workoutPlan: emptyPlan }),
    }
  })
}

export type PlanEditorStore = ReturnType<typeof createEditorStore>

/** The plan that is being made. It waits on the device until it is saved. */
export const useNewWorkoutProgramStore = createEditorStore({ editsSavedPlans: false })

/** A saved plan while it is being changed. */
export const useEditWorkoutProgramStore = createEditorStore({ editsSavedPlans: true })

export const planEditorStore = (isEditMode: boolean | undefined) =>
  isEditMode ? useEditWorkoutProgramStore : useNewWorkoutProgramStore

/**
 * Meant for a snapshot of version 0, whose days have no `key`. It changes the object it is given.
 */
function giveDaysKeys(stored: Fields) {
  const { blocks } = stored.workoutPlan as { blocks: { weeks: { days: Fields[] }[] }[] }
  for (const { days } of blocks.flatMap(({ weeks }) => weeks)) {
    for (const day of days) day.key = randomId()
  }
  return stored
}

/**
 * `newPlan` below reads and writes the same entry, so both have to use this one name.
 */
const SNAPSHOT = 'workout-program-creator-storage'

persist(useNewWorkoutProgramStore, {
  name: SNAPSHOT,
  fields: ['isEditMode', 'workoutPlan'],
  waitsForPause: true,
  migrations: [giveDaysKeys],
  // A browser's address for a picked photo ends with its page (Chromium 156).
  complete: ({ workoutPlan }) =>
    workoutPlan.image?.uri.startsWith('blob:')
      ? { workoutPlan: { ...workoutPlan, image: null } }
      : {},
  shapes: {
    workoutPlan: {
      image: maybe({ uri: '' }),
      blocks: [{ weeks: [{ days: [{ key: '', exercises: [{ exerciseId: '', sets: [{}] }] }] }] }],
    },
  },
})

const unfinished = (userId: string) => `unfinished-plan.${userId}`

/** The plan that is being made is nowhere else, so it waits on the device for its owner. */
export const newPlan: UserData = {
  hasUnsent: () => !isEqualWith(useNewWorkoutProgramStore.getState().workoutPlan, emptyPlan),
  reset({ userId, isDeleted }) {
    const { stateStorage } = storage
    const { workoutPlan, reset } = useNewWorkoutProgramStore.getState()
    // Read before `reset()` below, which empties the store that this is a snapshot of.
    const snapshot = stateStorage.getItem(SNAPSHOT)
    if (isDeleted) stateStorage.removeItem(unfinished(userId))
    else if (userId && snapshot && !isEqualWith(workoutPlan, emptyPlan)) {
      // An empty draft isn't set aside, so it can't replace one that already waits for this user.
      stateStorage.setItem(unfinished(userId), snapshot)
    }
    reset()
  },
  restore(userId) {
    const { stateStorage } = storage
    const snapshot = stateStorage.getItem(unfinished(userId))
    if (snapshot === null) return
    // The snapshot has to be in its place before the store reads it again, and the copy that was
    // set aside goes last.
    stateStorage.setItem(SNAPSHOT, snapshot)
    restoreStore(SNAPSHOT)
    stateStorage.removeItem(unfinished(userId))
  },
}
