import type { FeaturedRoutineDto, FolderDto, RoutineDto } from '#/api'
import { i18n } from '#/localization/i18n'
import { addMonths } from '#/utils/dates'
import { arrGroupBy } from '#/utils/lists'
import { finderOf } from '#/utils/texts'

/** A folder with its routines, or the routines that are in none. */
export interface RoutineGroup {
  /** The folder's. */
  id?: string
  name: string
  routines: RoutineDto[]
  isUngroupedRoutine?: boolean
}

/** Those without a folder come first. A search leaves out the folders in which it finds nothing. */
export function groupRoutines(
  { routines, groups }: { routines: readonly RoutineDto[]; groups: readonly FolderDto[] },
  query: string,
): RoutineGroup[] {
  const isFound = finderOf(query)
  const found = routines.filter(({ name }) => isFound(name))
  const loose = found.filter(
    ({ routineGroupId }) => !groups.some(({ id }) => id === routineGroupId),
  )
  const folders = groups
    .map(({ id, name }) => ({ id, name, routines: found.filter((r) => r.routineGroupId === id) }))
    .filter((folder) => query === '' || folder.routines.length > 0)
  if (loose.length === 0) return folders
  return [
    { name: i18n.t('folder.no_folder'), routines: loose, isUngroupedRoutine: true },
    ...folders,
  ]
}

export function featuredByGoal(entries: readonly FeaturedRoutineDto[], query: string) {
  const isFound = finderOf(query)
  const found = entries.filter(({ routine }) => isFound(routine.name))
  return arrGroupBy(found, ({ workoutGoal }) => workoutGoal)
}

/** For two calendar months. */
export const isRecent = ({ createdAt }: { createdAt: number }, now = Date.now()) =>
  addMonths(new Date(createdAt), 2).getTime() > now
