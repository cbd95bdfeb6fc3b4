/*
 * Holds the device's plans in three lists, with the ids of the favorites beside them, and persists
 * the store. A change goes to the backend first and enters the state after the answer, so a
 * rejected request leaves the lists alone. An answer that is a whole plan goes through withPlan,
 * which puts it in the one list it belongs in, while narrower answers patch the held plan through
 * change or changeAssignments. Changes made while a fetch waits must survive it: fetchAsync merges
 * its answer with them, and refreshAsync drops its answer.
 */
import { create } from 'zustand'
import {
  Api,
  type CreateWorkoutProgram,
  knowing,
  type UpdateWorkoutProgram,
  underKey,
  type WorkoutPlanAssignmentDto,
  type WorkoutProgramDto,
} from '#/api'
import { imageToFormParam } from '#/auth/imageActions'
import { sessionSignal } from '#/auth/session'
import { i18n } from '#/localization/i18n'
import { analytics } from '#/platform/analytics'
import type { Photo } from '#/platform/photos/types'
import { withSpinner } from '#/services/feedback/globalSpinner'
import { Toast } from '#/services/feedback/toast'
import { errorReporter } from '#/services/logging/errorReporter'
import { ask, changeRecord, withoutRecord, withRecord } from '#/services/records'
import { persist } from '#/services/storage/persisted'
import type { Shape } from '#/services/storage/shapes'
import { orderByDescending } from '#/utils/lists'
import { eachList, type PlanLists, planSelector, withPlan } from './planLists'

type Plan = WorkoutProgramDto

/** A request that fails rejects, and has changed nothing. */
interface PlanStore extends PlanLists {
  /**
   * A key's presence marks the favorite; unmarking removes the key instead of storing false.
   */
  favorites: Record<string, true>
  getAllPrograms(): Plan[]
  fetchAsync(): Promise<Plan[]>
  fetchSingleAsync(id: string): Promise<Plan>
  /** For a held plan that another device may have changed. It keeps its place. */
  refreshAsync(id: string): Promise<void>
  /** The plan is saved even if its photo is not; a toast says so. */
  createAsync(command: CreateWorkoutProgram, photo?: Photo | null, key?: string): Promise<Plan>
  updateAsync(command: UpdateWorkoutProgram): Promise<Plan>
  updatePhotoAsync(planId: string, photo: Photo): Promise<void>
  removePhotoAsync(planId: string): Promise<void>
  deleteAsync(planId: string): Promise<void>
  moveToFolder(planId: string, folderId: string): Promise<void>
  assignToUser(planId: string, pupilId: string, notes?: string | null): Promise<void>
  removeAssignment(planId: string, pupilId: string): Promise<void>
  editAssignmentNotes(planId: string, pupilId: string, notes: string): Promise<void>
  fetchFavoritesWorkoutPlans(): Promise<void>
  updateFavoriteWorkoutPlan(planId: string): Promise<void>
  reset(): void
}

/**
 * Serves as the first state and for each reset, so its arrays must be replaced and never mutated.
 * The actions survive a reset because set merges.
 */
const empty = { myWorkoutPlans: [], featuredWorkoutPlans: [], visitedPlans: [], favorites: {} }

/** The device's copy of the plans. They are read offline, but only changed through the backend. */
export const useWorkoutPlanApiStore = create<PlanStore>()((set, get) => {
  // Leaves out the visited plans, which fetchAsync neither compares nor replaces.
  const listed = () => [...get().myWorkoutPlans, ...get().featuredWorkoutPlans]

  // Patches the plan where it stands and never moves it to another list. A change to isFeatured or
  // userId needs withPlan instead.
  const change = (id: string, changes: (plan: Plan) => Partial<Plan>) =>
    set(eachList((plans) => changeRecord(plans, id, (plan) => ({ ...plan, ...changes(plan) }))))

  const changeAssignments = (
    id: string,
    changed: (assignments: WorkoutPlanAssignmentDto[]) => WorkoutPlanAssignmentDto[],
  ) => change(id, ({ assignments }) => ({ assignments: changed(assignments ?? []) }))

  // Looks in myWorkoutPlans alone, so an id from another list throws before any request is sent.
  function requireOwn(id: string) {
    const plan = get().myWorkoutPlans.find((own) => own.id === id)
    if (!plan) throw new Error('Workout plan not found')
    return plan
  }

  return {
    ...empty,

    getAllPrograms: () => [...listed(), ...get().visitedPlans],

    async fetchAsync() {
      // Must run before the request: it notes the lists as they are now, so that plans created or
      // deleted during the wait can be told from what the answer has or lacks.
      const withChangesSince = ask(listed)
      // Sorts the new array that listed builds, so the order in the state stays as it is.
      const held = orderByDescending(listed(), ({ createdAt }) => createdAt)
      const fetched = await knowing(Api.WorkoutProgram, held).workoutProgramGet()
      const plans = withChangesSince(fetched)
      // Both lists change in one step, so no subscriber sees a plan in neither or in both. A
      // missing isFeatured counts as not featured.
      set({
        myWorkoutPlans: plans.filter(({ isFeatured }) => !isFeatured),
        featuredWorkoutPlans: plans.filter(({ isFeatured }) => isFeatured),
      })
      return plans
    },

    async fetchSingleAsync(id) {
      const plan = await Api.WorkoutProgram.workoutProgramIdGet(id)
      // Without the removal, withPlan would leave a held plan in its old place. Standing first
      // matters most among the visited plans, as eachList cuts those after the tenth.
      set(withPlan(eachList((plans) => withoutRecord(plans, id))(get()), plan))
      return plan
    },

    async refreshAsync(id) {
      const held = planSelector(id)(get())
      if (!held) return
      const plan = await Api.WorkoutProgram.workoutProgramIdGet(id)
      // What was changed or deleted meanwhile is newer than the answer.
      if (held === planSelector(id)(get())) set(withPlan(get(), plan))
    },

    async createAsync(command, photo, key) {
      // Taken before the first await, so that it belongs to the session in which the creation
      // began.
      const session = sessionSignal()
      const plan = await underKey(Api.WorkoutProgram, key).workoutProgramPost(command)
      set(withPlan(get(), plan))
      analytics.logEvent('create_workout_plan')
      try {
        // The plan must already be in its list, because updatePhotoAsync patches the held one.
        if (photo) await get().updatePhotoAsync(plan.id, photo)
      } catch (failure) {
        // If the session ended during the upload, this rejects, and nothing is reported or shown
        // to whoever comes next.
        session.throwIfAborted()
        errorReporter.capture(failure)
        Toast.warning({ text: i18n.t('workout_plans.saved_without_photo') })
      }
      // The held plan has the image that was patched in, which the first answer lacks. The answer
      // serves if the plan has left the lists meanwhile.
      return planSelector(plan.id)(get()) ?? plan
    },

    async updateAsync(command) {
      const plan = await Api.WorkoutProgram.workoutProgramPut(command)
      // Reads the lists after the answer, and moves the plan if the update changed isFeatured.
      set(withPlan(get(), plan))
      return plan
    },

    async updatePhotoAsync(id, photo) {
      const image = await Api.WorkoutProgram.workoutProgramIdImagePost(id, imageToFormParam(photo))
      change(id, () => ({ image }))
    },

    async removePhotoAsync(id) {
      await Api.WorkoutProgram.workoutProgramIdImageDelete(id)
      change(id, () => ({ image: undefined }))
    },

    async deleteAsync(id) {
      await Api.WorkoutProgram.workoutProgramDelete(id)
      set(eachList((plans) => withoutRecord(plans, id)))
    },

    async moveToFolder(id, folderId) {
      requireOwn(id)
      const command = { entityId: id, groupId: folderId }
      await withSpinner(Api.WorkoutProgram.workoutProgramFolderMovePut(command))
      change(id, () => ({ workoutProgramFolderId: folderId }))
    },

    async assignToUser(workoutPlanId, pupilId, notes) {
      requireOwn(workoutPlanId)
      const command = { workoutPlanId, pupilId, notes }
      const assigned = await Api.Cooperation.trainerPupilWorkoutPlanAssignPut(command)
      changeAssignments(workoutPlanId, (all) => withRecord(all, assigned, 'last'))
    },

    async removeAssignment(workoutPlanId, pupilId) {
      requireOwn(workoutPlanId)
      await Api.Cooperation.trainerPupilWorkoutPlanAssignDelete({ workoutPlanId, pupilId })
      // Assignments are matched by pupil, so each one that the pupil has on this plan goes.
      changeAssignments(workoutPlanId, (all) => all.filter(({ userId }) => userId !== pupilId))
    },

    async editAssignmentNotes(workoutPlanId, pupilId, notes) {
      if (!requireOwn(workoutPlanId).assignments?.some(({ userId }) => userId === pupilId)) {
        throw new Error('Assignment not found')
      }
      const command = { workoutPlanId, pupilId, notes }
      const edited = await Api.Cooperation.trainerPupilWorkoutPlanNotesPut(command)
      changeAssignments(workoutPlanId, (all) => changeRecord(all, edited.id, () => edited))
    },

    async fetchFavoritesWorkoutPlans() {
      const ids = await Api.WorkoutProgram.workoutProgramFavoritesGet()
      set({ favorites: Object.fromEntries(ids.map((id) => [id, true])) })
    },

    async updateFavoriteWorkoutPlan(id) {
      await Api.WorkoutProgram.workoutProgramIdFavoritePut(id)
      // The request names only the plan and not the wanted state, so the result is the opposite of
      // what is held: with a held, a leads to no favorites and b to both.
      const { [id]: wasFavorite, ...others } = get().favorites
      set({ favorites: wasFavorite ? others : { ...others, [id]: true } })
    },

    reset: () => set(empty),
  }
})

/**
 * Reaches from the blocks down to the sets; a plan's other fields, such as its name, are not
 * described.
 */
const plan: Shape<Plan> = {
  id: '',
  blocks: [{ weeks: [{ days: [{ exercises: [{ exerciseId: '', sets: [{}] }] }] }] }],
}

persist(useWorkoutPlanApiStore, {
  name: 'workout-program-storage',
  shapes: { myWorkoutPlans: [plan], featuredWorkoutPlans: [plan], visitedPlans: [plan] },
})
