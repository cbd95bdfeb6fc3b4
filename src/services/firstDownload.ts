import { create } from 'zustand'
import { globalMMKV, MMKVKeys } from './storage/settings'

/**
 * Runs until what a user keeps on the backend has reached this device once. Before that an empty
 * list proves nothing, and must not tell a returning lifter that their workouts are gone.
 */
export const useFirstDownload = create(() => ({ isRunning: false }))

export const FirstDownload = {
  begin(userId: string) {
    const isRunning = globalMMKV.getString(MMKVKeys.DOWNLOADED_FOR) !== userId
    useFirstDownload.setState({ isRunning })
  },

  end(userId: string) {
    globalMMKV.set(MMKVKeys.DOWNLOADED_FOR, userId)
    useFirstDownload.setState({ isRunning: false })
  },

  reset() {
    globalMMKV.delete(MMKVKeys.DOWNLOADED_FOR)
    useFirstDownload.setState({ isRunning: false })
  },
}
