import { type PropsWithChildren, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { errorReporter } from '#/services/logging/errorReporter'

/** `children` and `style` come from the list, which puts itself into its control. */
export interface PullToRefreshProps extends PropsWithChildren {
  /** The indicator shows until it has settled. */
  onRefresh(): Promise<unknown>
  style?: StyleProp<ViewStyle>
}

export function useRefreshing(onRefresh: PullToRefreshProps['onRefresh']) {
  const [isRefreshing, setRefreshing] = useState(false)

  function refresh() {
    if (isRefreshing) return
    setRefreshing(true)
    void onRefresh()
      .catch(errorReporter.capture)
      .then(() => setRefreshing(false))
  }

  return { isRefreshing, refresh }
}
