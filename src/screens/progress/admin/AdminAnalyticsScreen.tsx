/*
 * Loads the admin figures into shared state and shows them as swipeable pages. The hook hands the
 * screen days and totals; the days are turned round once so that both the day pager and the charts
 * run from oldest to newest, while the summary gets them in their stored order. Mounting the
 * screen and pulling to refresh run the same loader, which returns nothing: fresh figures reach
 * the screen through the hook.
 */
import { useEffect, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { sessionSignal } from '#/auth/session'
import { Legend } from '#/features/charts/Legend'
import { LineChart } from '#/features/charts/LineChart'
import { LeftToRight } from '#/features/pickers/LeftToRight'
import { reportFailure } from '#/services/feedback/reportFailure'
import { fetchAdminAnalytics, useAdminAnalytics } from '#/state/admin/adminAnalytics'
import { ScreenDivider, ScreenScrollView, Spacing, Text } from '#/ui'
import { PullToRefresh } from '#/ui/lists/PullToRefresh'
import { type AnalyticsChartPage, getAnalyticsChartData } from './chartPages'
import { DailyOverviewContainer } from './DailyOverviewContainer'
import { Pager } from './Pager'
import { Panel } from './pieces'
import { TotalAnalyticsSummary } from './TotalAnalyticsSummary'

/**
 * Catches its own failures, so the bare call on mount leaves no unhandled rejection.
 */
async function load() {
  // Taken before the wait, so it belongs to the session that asked. A request that fails after
  // that session has ended is dropped without a message.
  const session = sessionSignal()
  try {
    await fetchAdminAnalytics()
  } catch (failure) {
    if (!session.aborted) reportFailure(failure)
  }
}

/** In English, whatever the app's language. */
export default function AdminAnalyticsScreen() {
  const { days, totals } = useAdminAnalytics()
  // Copied first, because reverse works in place and would turn round the array that the hook
  // handed out.
  const oldestFirst = useMemo(() => [...days].reverse(), [days])
  const charts = useMemo(() => getAnalyticsChartData(oldestFirst), [oldestFirst])
  // Shared by both chart pagers. Titles serve as keys, so no two pages of one pager may have the
  // same title.
  const chartPager = { keyOf: ({ title }: AnalyticsChartPage) => title, renderPage: renderChart }

  useEffect(() => {
    void load()
  }, [])

  return (
    <ScreenScrollView refreshControl={<PullToRefresh onRefresh={load} />}>
      <LeftToRight>
        <Pager
          name="Days"
          pages={oldestFirst}
          startsAtEnd
          keyOf={({ dayDate }) => dayDate}
          renderPage={(day) => <DailyOverviewContainer day={day} />}
        />
        <TotalAnalyticsSummary totals={totals} days={days} />
        <ScreenDivider />
        <Pager name="Installs" pages={charts.installsData} {...chartPager} />
        <Pager name="Created records" pages={charts.createdEntitiesChartData} {...chartPager} />
      </LeftToRight>
    </ScreenScrollView>
  )
}

function renderChart({ title, lines, dateTicks }: AnalyticsChartPage) {
  // A single curve is named by the heading already, so the legend comes only with two or more.
  return (
    <Panel>
      <View style={styles.header}>
        <Text role="heading" aria-level={2} weight="bold">
          {title}
        </Text>
        {lines.length > 1 && <Legend lines={lines} />}
      </View>
      <LineChart lines={lines} height={250} dateTicks={dateTicks} dateFormat="DD MMM" />
    </Panel>
  )
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: Spacing.Base,
  },
})
