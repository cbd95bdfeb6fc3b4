/*
 * Sums up the whole period: installs by country, motivations, the backend's totals and the split
 * between iOS and Android. The country, motivation and device figures are added up here from the
 * days, whereas the entity counts come ready-made in the totals. The device bar is drawn three
 * times, over all days and over the first 30 and 7 entries, which are the latest only as long as
 * the newest day comes first.
 */
import { StyleSheet, View } from 'react-native'
import type { TotalSummaryAnalyticsDto } from '#/api'
import type { AnalyticsDay } from '#/state/admin/adminAnalytics'
import { PrettyTextObject, Radius, Spacing, Text } from '#/ui'
import { chunk, sumObj } from '#/utils/lists'
import { DEVICE_COLORS } from './chartPages'
import { deviceShares, getFlagEmoji, getInstallsByCountries } from './figures'
import { Titled } from './pieces'

/**
 * The most columns there can be, not a fixed number. Ten countries make chunks of ceil(10 / 4) =
 * 3, so columns of 3, 3, 3 and 1; five make chunks of 2 and only three columns. With no countries
 * the size would be 0, which the fallback raises to 1.
 */
const COLUMNS = 4

interface Props {
  totals: TotalSummaryAnalyticsDto
  /** The newest first. */
  days: readonly AnalyticsDay[]
}

export function TotalAnalyticsSummary({ totals, days }: Props) {
  // Pairs of code and count, the largest first. Chunks keep that order, so it reads down each
  // column and then on to the next.
  const countries = getInstallsByCountries(days)
  return (
    <View style={styles.summary}>
      <Titled title="Total Installs By Countries">
        <Text variant="footnote" color="inactive">
          Data collected since 1 October
        </Text>
        <View style={styles.columns}>
          {chunk(countries, Math.ceil(countries.length / COLUMNS) || 1).map((column) => (
            <View key={column[0]?.[0]} style={styles.column}>
              {column.map(([code, count]) => (
                <Text key={code} variant="footnote" tabular>
                  {getFlagEmoji(code)} {code}: {count}
                </Text>
              ))}
            </View>
          ))}
        </View>
      </Titled>
      <Titled title="Total Motivations">
        <PrettyTextObject>
          {sumObj(days.map(({ motivations }) => motivations ?? {}))}
        </PrettyTextObject>
      </Titled>
      <Titled title="Total Entities">
        <PrettyTextObject disableSorter>
          {{
            'Today Active Users': totals.todayActiveUsers,
            'Todays New Users Workouts': totals.todaysNewUsersWorkouts,
            'Total Measurements': totals.totalMeasurements,
            'Total Routines': totals.totalRoutines,
            'Total Users': totals.totalUsers,
            'Total Weights': totals.totalWeights,
            'Total Workouts': totals.totalWorkouts,
          }}
        </PrettyTextObject>
      </Titled>
      <DevicesBarSummary title="Total Devices" days={days} />
      <DevicesBarSummary title="Last 30 days" days={days.slice(0, 30)} />
      <DevicesBarSummary title="Last 7 days" days={days.slice(0, 7)} />
    </View>
  )
}

/** The texts lie over both bars, so that a thin one does not cut its own off. */
function DevicesBarSummary({ title, days }: { title: string; days: readonly AnalyticsDay[] }) {
  // The totals double as flex factors: 3 iOS and 1 Android installs fill three quarters and one
  // quarter of the bar. Shares are rounded down, so the two texts may add up to slightly less than
  // 100, as 33.3 and 66.6 do.
  const { ios, android } = deviceShares(days)
  return (
    <Titled title={title}>
      <View style={styles.devices}>
        <View style={styles.bars}>
          <View style={{ flex: ios.total, backgroundColor: DEVICE_COLORS.ios }} />
          <View style={{ flex: android.total, backgroundColor: DEVICE_COLORS.android }} />
        </View>
        <Text variant="subhead" tabular>{`🍏 ${ios.total} (${ios.share}%)`}</Text>
        <Text variant="subhead" tabular>{`🤖 ${android.total} (${android.share}%)`}</Text>
      </View>
    </Titled>
  )
}

/**
 * The bars are taken out of the flow and come first, so they fill the box behind the texts without
 * pushing them aside. Hiding the overflow cuts their square ends to the rounded corners.
 */
const styles = StyleSheet.create({
  summary: {
    gap: Spacing.Large,
    marginBottom: Spacing.Large,
    marginHorizontal: Spacing.Horizontal,
  },
  columns: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.Base },
  column: { flexGrow: 1, gap: 2 },
  devices: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.Base,
    borderRadius: Radius.Small,
    overflow: 'hidden',
  },
  bars: { position: 'absolute', inset: 0, flexDirection: 'row' },
})
