import { useAuthStore } from '#/auth/authStore'
import { secure } from '#/platform/secure'
import { useMeasurementStore } from '#/state/body/measurementStore'
import { icons, ScreenScrollView } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'

const clearings = {
  'Clear Exercises': () => useExerciseStore.getState().reset(),
  'Clear Weight Measurement Data': () => useMeasurementStore.getState().setWeightLocally([]),
  'Clear Rights': () => useAuthStore.dispatch({ type: '@auth/REVOKE_ROLES' }),
  // The session in memory goes on, and its next change writes the snapshot again.
  'Clear User Store': () => secure.snapshots.removeItem('auth-storage'),
}

export default function ReduxSettingsScreen() {
  return (
    <ScreenScrollView>
      <Row.Group variant="danger">
        {Object.entries(clearings).map(([title, clear]) => (
          <Row.Button key={title} title={title} icon={icons.warning} hideArrow onPress={clear} />
        ))}
      </Row.Group>
    </ScreenScrollView>
  )
}
