/*
 * Draws the card of one day: installs and people at the top, a table of countries by platform
 * beside the app versions, then what users chose and created. The day comes in whole from the
 * pager, and the table rows are worked out here on each render by countryTable. Header and country
 * rows go through the same line component, which keeps their columns aligned.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { AnalyticsDay } from '#/state/admin/adminAnalytics'
import { Divider, PrettyTextObject, Spacing, Text } from '#/ui'
import { countryTable, dateOf, getFlagEmoji } from './figures'
import { Panel, Titled } from './pieces'

/**
 * Memoized on the day object, so a render of the screen that keeps the same days does not draw the
 * cards again.
 */
export const DailyOverviewContainer = memo(function DailyOverviewContainer({
  day,
}: {
  day: AnalyticsDay
}) {
  // These names become the labels of the last block through the shorthand object, so renaming one
  // changes the text on screen.
  const { workouts, routines, weights, measurements, exercises } = day
  // Empty when the day has no breakdown by platform; the check further down then drops the header
  // line as well.
  const countries = countryTable(day)
  return (
    <Panel>
      <Text variant="footnote" weight="600" color="primary">
        {dateOf(day).format('dddd, D MMMM').toUpperCase()}
      </Text>
      <PrettyTextObject disableSorter style={styles.row}>
        {{
          '🍏': day.installsIOS,
          '🤖': day.installsAndroid,
          '👨': day.males,
          '👩': day.females,
          '👨‍🏫': day.malesCoach,
          '👩‍🏫': day.femalesCoach,
        }}
      </PrettyTextObject>
      <PrettyTextObject disableSorter style={styles.row}>
        {{
          '📱': day.installs,
          '👤': day.unregistered,
          '✍️': day.registered,
          '🔔': day.enabledNotificationPermissions,
        }}
      </PrettyTextObject>
      <Divider />
      <View style={styles.row}>
        {day.countriesOSType && (
          <View>
            <TableLine name="🏳️" total="Σ" ios="🍏" android="🤖" />
            {countries.map(({ code, ...counts }) => (
              <TableLine key={code} name={`${getFlagEmoji(code)} ${code}: `} {...counts} />
            ))}
          </View>
        )}
        <PrettyTextObject>{day.appVersions}</PrettyTextObject>
      </View>
      <Divider />
      <View style={styles.row}>
        <Titled title="WORKOUT LEVELS">
          <PrettyTextObject>{day.preferedWorkouts}</PrettyTextObject>
        </Titled>
        <Titled title="MOTIVATIONS">
          <PrettyTextObject>{day.motivations}</PrettyTextObject>
        </Titled>
        <Titled title="OTHER">
          <PrettyTextObject>
            {{ workouts, routines, weights, measurements, exercises }}
          </PrettyTextObject>
        </Titled>
      </View>
    </Panel>
  )
})

/**
 * Text or number, since the header puts symbols where the other lines have counts.
 */
type Cells = Record<'name' | 'total' | 'ios' | 'android', string | number>

/**
 * Cells appear in the order in which the caller's properties were set, not by name. The header
 * passes total, ios, android and countryTable builds its rows in that order too; changing one
 * alone would put counts under the wrong symbol.
 */
function TableLine({ name, ...counts }: Cells) {
  return (
    <View style={styles.tableLine}>
      <Text style={styles.name}>{name}</Text>
      {Object.entries(counts).map(([column, count]) => (
        <Text key={column} tabular style={styles.count}>
          {count}
        </Text>
      ))}
    </View>
  )
}

/**
 * Every table line is a row of its own, so only the fixed widths of name and count make the
 * columns line up.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacing.Large, rowGap: Spacing.Base },
  tableLine: { flexDirection: 'row' },
  name: { width: 64 },
  count: { width: 40, textAlign: 'center' },
})
