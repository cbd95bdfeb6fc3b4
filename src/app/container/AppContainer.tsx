/*
 * Mounts the root navigation and starts ten followers beside it. Each is handed to useEffect as it
 * is, so a function that it returns becomes its cleanup when the container unmounts. The empty
 * lists keep later renders from starting them again.
 */
import { useEffect } from 'react'
import { registerNotifications } from '#/features/notifications/pushRouting'
import { endOfflineSimulationWithRole } from '#/state/admin/offlineSimulation'
import { followReminders } from '#/state/reminders/reminderStore'
import { followPupils } from '../navigation/followPupils'
import { RootStackNavigation } from '../navigation/RootStackNavigation'
import { followAppState } from './appState'
import { observeBackend } from './backendToasts'
import { keepDataInSync } from './dataStartUp'
import { signalEnds } from './restSignal'
import { followRoutineShortcut } from './routineShortcut'
import { checkVersion } from './versionCheck'

/** Draws the screens, and keeps running what none of them owns. */
export function AppContainer() {
  useEffect(observeBackend, [])
  useEffect(checkVersion, [])
  useEffect(registerNotifications, [])
  // Effects run in the order written, so signalEnds is started before followAppState dispatches
  // the first app state.
  useEffect(signalEnds, [])
  useEffect(followRoutineShortcut, [])
  useEffect(followAppState, [])
  useEffect(followPupils, [])
  useEffect(followReminders, [])
  useEffect(endOfflineSimulationWithRole, [])
  useEffect(keepDataInSync, [])

  return <RootStackNavigation />
}
