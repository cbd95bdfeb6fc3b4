import type { FolderDto, WorkoutProgramDto } from '#/api'
import { i18n } from '#/localization/i18n'
import { getLocalizedValue } from '#/localization/localized'
import { finderOf } from '#/utils/texts'

/** A folder with its plans, or the plans that are in none. */
export interface PlanFolderGroup {
  id?: string
  name: string
  workoutPlans: WorkoutProgramDto[]
}

/** Plans without a folder come first. A search leaves out the folders in which it finds nothing. */
export function groupPlans(
  { plans, folders }: { plans: readonly WorkoutProgramDto[]; folders: readonly FolderDto[] },
  query: string,
): PlanFolderGroup[] {
  const isFound = finderOf(query)
  const ungrouped: PlanFolderGroup = { name: i18n.t('folder.no_folder'), workoutPlans: [] }
  const groups = folders.map(({ id, name }): PlanFolderGroup => ({ id, name, workoutPlans: [] }))

  for (const plan of plans) {
    if (!isFound(getLocalizedValue(plan.name))) continue
    const home = groups.find(({ id }) => id === plan.workoutProgramFolderId) ?? ungrouped
    home.workoutPlans.push(plan)
  }
  return [ungrouped, ...groups].filter(
    ({ id, workoutPlans }) => workoutPlans.length > 0 || (id && query === ''),
  )
}
