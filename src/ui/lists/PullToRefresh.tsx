/*
 * Connects the platform's `RefreshControl` to `useRefreshing`: a pull calls `refresh`, and
 * `isRefreshing` decides how long the spinner stays.
 */
import { RefreshControl } from 'react-native'
import { useTheme } from '../theme/ThemeContext'
import { type PullToRefreshProps, useRefreshing } from './useRefreshing'

/** The `refreshControl` of a list. */
export function PullToRefresh({ onRefresh, ...fromList }: PullToRefreshProps) {
  const { colors } = useTheme()
  const { isRefreshing, refresh } = useRefreshing(onRefresh)
  return (
    <RefreshControl
      {...fromList}
      tintColor={colors.Inactive}
      refreshing={isRefreshing}
      onRefresh={refresh}
    />
  )
}
