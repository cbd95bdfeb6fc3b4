import { useFirstDownload } from '#/services/firstDownload'
import { useWorkoutLogStore } from './historyStore'

/** Whether the first download may still bring the workouts without which a screen would count nothing. */
export function useAwaitsHistory() {
  const isDownloading = useFirstDownload(({ isRunning }) => isRunning)
  const isEmpty = useWorkoutLogStore(({ history }) => history.length === 0)
  return isDownloading && isEmpty
}
