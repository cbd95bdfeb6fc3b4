import { useEffect, useRef } from 'react'
import type { RoutineDto } from '#/api'
import { useFreshRoutines } from '#/features/routines/useFreshRoutines'
import { attempt } from '#/services/logging/attempt'
import { loadAllExercises } from '#/workout/creation/knownRows'
import { SyncUtils } from '#/workout/history/syncUtils'
import { loadIntoEditor } from '#/workout/routines/routineEditing'
import { loadedCopies } from '#/workout/state/loadedCopies'
import { useEditRoutineStore } from '#/workout/state/stores'
import { useRoutine } from '../useRoutine'

/**
 * From an old copy the editor would undo what another device has saved, so it follows as long as
 * nothing was changed in it.
 */
export function useNewestCopy(opened: RoutineDto) {
  const saved = useRoutine(opened.id)
  const loaded = useRef(opened)
  useFreshRoutines()

  useEffect(() => {
    // This device's own change is still on its way, and the newest.
    if (!saved || SyncUtils.needSync(opened) || saved.syncedAt === loaded.current.syncedAt) return
    void attempt(async () => {
      const { getState } = useEditRoutineStore
      const hasAll = await loadAllExercises(saved.exercises)
      if (!hasAll || !loadedCopies.has(getState().workout)) return
      loadIntoEditor(useEditRoutineStore, saved)
      loadedCopies.add(getState().workout)
      loaded.current = saved
    })
  }, [saved, opened])
}
