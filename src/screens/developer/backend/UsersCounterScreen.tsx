/*
 * Shows two user totals as odometers and keeps them fresh while the screen is in focus. Polling
 * asks the admin store to fetch its summary, the screen reads the totals from that same store, and
 * a changed total makes its HitCounter roll.
 */
import { useFocusEffect } from '@react-navigation/native'
import { View } from 'react-native'
import { useAdminStore } from '#/state/admin/adminStore'
import { Colors, createStyleSheet, Radius, ScreenScrollView, Spacing, Text, useStyles } from '#/ui'
import { ShinyElement } from '#/ui/components/pieces/ShinyElement'
import { typewriter } from '#/ui/text/typewriter'
import { HitCounter } from './HitCounter'

/**
 * Longer than the wait and roll of a wheel together, which take 1.5 seconds.
 */
const POLL_INTERVAL = 4000
const SILVER = Colors.GRAY_LIGHT_2

/**
 * Fetches at once because an interval first fires after its full delay. The returned function
 * stops the polling when the screen loses focus. It stays outside the component to keep one
 * identity: a function made on each render would restart the effect and fetch again every time.
 */
function poll() {
  const { fetchUserCounterSummary } = useAdminStore.getState()
  void fetchUserCounterSummary()
  const timer = setInterval(fetchUserCounterSummary, POLL_INTERVAL)
  return () => clearInterval(timer)
}

export default function UsersCounterScreen() {
  const styles = useStyles(themed)
  const { totalUsers, usersWithWorkout } = useAdminStore((state) => state.userCounterSummary)
  useFocusEffect(poll)

  // The keys serve both as the printed labels and as React keys, so they have to differ.
  const counters = { 'TOTAL USERS': totalUsers, 'ACTIVE USERS': usersWithWorkout }
  return (
    <ScreenScrollView contentContainerStyle={styles.content}>
      <Text size={40} weight="bold" style={styles.title}>
        TRENVO
      </Text>
      {Object.entries(counters).map(([label, counter]) => (
        <View key={label} style={styles.box}>
          <ShinyElement backgroundColor={SILVER}>
            <Text variant="largeTitle" weight="bold" style={styles.label}>
              {label}
            </Text>
          </ShinyElement>
          <HitCounter counter={counter} length={6} />
        </View>
      ))}
    </ScreenScrollView>
  )
}

const themed = createStyleSheet((colors) => ({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  // Silver can't be read on white.
  title: { ...typewriter, marginBottom: 50, color: colors.isDark ? SILVER : colors.Inactive },
  box: {
    alignItems: 'center',
    gap: Spacing.Base,
    minWidth: 300,
    marginBottom: Spacing.Large,
    padding: Spacing.Large,
    borderRadius: Radius.Medium,
    borderWidth: 2,
    borderColor: colors.Gray(2),
    backgroundColor: Colors.BLACK,
  },
  label: { ...typewriter, color: SILVER },
}))
