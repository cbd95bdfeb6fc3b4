import { createContext, useContext } from 'react'

/** The switches that the host of a workout panel sets for all rows, cells and sheets in it. */
export interface WorkoutPanelConfig {
  /** The column of previous results. */
  goalVisible: boolean
  /** The rest column, whose cell is then input 0 of its set. */
  prevSetTimerVisible: boolean
  /** A move backwards may leave the set. */
  autoWorkoutNavigation: boolean
  /** Added exercises take their sets from their last workout. */
  autofillSetsEnabled: boolean
  /** Edits are followed by the check for records. */
  checkProgressEnabled: boolean
}

export const WorkoutConfigContext = createContext<WorkoutPanelConfig | null>(null)

export function useWorkoutConfigContext(): WorkoutPanelConfig {
  const config = useContext(WorkoutConfigContext)
  if (!config) throw new Error('useWorkoutSettingsContext must be within WorkoutConfigContext')
  return config
}
