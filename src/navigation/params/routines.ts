import type { FolderDto, RoutineDto } from '#/api'

export interface RoutineParams {
  RoutineList: undefined
  RoutineDetails: { routineId: string }
  RoutineStatistics: { routineId: string }
  RoutineWorkoutHistory: { routineId: string }
  /** Both editors are opened through `RoutineActions`, which fetches missing exercises first. */
  NewRoutine: { routine?: RoutineDto; groupId?: string } | undefined
  EditRoutine: { routine: RoutineDto }
  /** `onSelect` gets nothing when the ticked folder was pressed. */
  SelectRoutineGroup: { selectedFolderId?: string | null; onSelect(folder?: FolderDto): void }
  FeaturedRoutineList: undefined
  /** The id of the catalogue's entry, not of the routine in it. */
  FeaturedRoutine: { id: string }
}
