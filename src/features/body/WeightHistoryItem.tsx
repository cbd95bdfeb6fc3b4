/*
 * Shows one entry of the weight history as a card: date and change at the start, weight and body
 * fat at the end. The comparison is worked out from the whole history and the entry's place in it,
 * then handed to `Change`, which picks the arrow, the colour and the words about the goal. Weights
 * become text in the user's unit only when they are printed.
 */
import { StyleSheet, View } from 'react-native'
import type { WeightMeasurementDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { isProgress, type WeightComparison, WeightService } from '#/state/body/weightService'
import { Icon, Text, useTheme } from '#/ui'
import { useUnits } from '#/workout/arithmetic/useUnits'
import { RecordRow } from './RecordRow'

interface Props {
  item: WeightMeasurementDto
  /**
   * The place of `item` in `history`. The comparison reads only these two, while date, weight and
   * goal come from `item`, so a wrong index would show another entry's change.
   */
  index: number
  /** Newest first. */
  history: readonly WeightMeasurementDto[]
  onLongPress?: (item: WeightMeasurementDto) => void
}

/** A body weight, with its change since the one before and its distance to the goal. */
export function WeightHistoryItem({ item, index, history, onLongPress }: Props) {
  const { t, moment } = useLocalize()
  const { printUnits } = useUnits()
  const comparison = WeightService.compareAt(history, index)
  // Without a handler the card gets undefined, not a function that does nothing. Body fat uses a
  // ternary because `&&` would leave a bare 0 outside a `Text`, which React Native refuses to
  // render.
  return (
    <RecordRow onLongPress={onLongPress && (() => onLongPress(item))}>
      <View style={styles.start}>
        <Text variant="callout" weight="600">
          {moment(item.createdAt).format('LL')}
        </Text>
        {comparison.increase !== 'EQUAL' && <Change {...comparison} hasGoal={Boolean(item.goal)} />}
      </View>
      <View style={styles.end}>
        <Text variant="headline" tabular>
          {printUnits(item.weight)}
        </Text>
        {item.bodyfat ? (
          <Text variant="footnote" color="inactive" tabular>
            {t('bodyweight.body_fat_short', { percent: item.bodyfat })}
          </Text>
        ) : null}
      </View>
    </RecordRow>
  )
}

/** Without a goal neither direction is the good one. */
function Change({ hasGoal, ...comparison }: WeightComparison & { hasGoal: boolean }) {
  // The caller leaves this out for 'EQUAL', so whatever is not 'UP' gets the down arrow. An
  // unchanged weight therefore shows no distance to the goal either.
  const { increase, weightRaise, goalAchieved, leftToGoal } = comparison
  const { t } = useLocalize()
  const { colors } = useTheme()
  const { printUnits } = useUnits()
  const verdict = isProgress(comparison) ? colors.Success : colors.Red
  // A goal of 0 counts as no goal, as `hasGoal` is the goal turned into a boolean. The verdict is
  // then dropped and the change is shown in the inactive colour.
  const color = hasGoal ? verdict : colors.Inactive
  return (
    <View style={styles.change}>
      <Icon name={increase === 'UP' ? 'arrow-up' : 'arrow-down'} size={14} color={color} />
      <Text variant="footnote" weight="600" tabular style={[styles.raise, { color }]}>
        {printUnits(weightRaise, true, 1)}
      </Text>
      {goalAchieved && (
        <Text variant="footnote" color="positive">
          {t('bodyweight.goal_achieved').toUpperCase()}!
        </Text>
      )}
      {hasGoal && !goalAchieved && (
        // As one text, the unit would turn an Arabic line around.
        <>
          <Text variant="footnote" color="inactive" tabular>
            {printUnits(leftToGoal, true, 1)}
          </Text>
          <Text variant="footnote" color="inactive">
            {t('bodyweight.to_goal')}
          </Text>
        </>
      )}
    </View>
  )
}

/**
 * `start` takes the width that `end` leaves, and `change` wraps within it, so long translations
 * continue on a second line.
 */
const styles = StyleSheet.create({
  start: { flex: 1, gap: 2 },
  end: { alignItems: 'flex-end', gap: 2 },
  change: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 3 },
  raise: { marginEnd: 8 },
})
