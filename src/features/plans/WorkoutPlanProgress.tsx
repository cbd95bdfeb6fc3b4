import { View } from 'react-native'
import type { WorkoutProgramDto, WorkoutProgramSessionDtoV2 } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { labelled } from '#/localization/labelled'
import { createStyleSheet, Radius, Text, useStyles } from '#/ui'
import { KEEPS_COLOR } from '#/ui/theme/keepsColor'
import { getCompletedSessions } from '#/workout/plans/planDays'

interface Props {
  item: WorkoutProgramDto
  activeSession?: WorkoutProgramSessionDtoV2
  variant?: 'card' | 'header'
  /** On a picture or in a bubble, where the accent may be hard to read. */
  textColor?: string
}

/** Beyond it a day would be too thin to see. */
const MOST_SEGMENTS = 100

/** How far a session has come through its plan. */
export function WorkoutPlanProgress({ item, activeSession, variant = 'card', textColor }: Props) {
  const { t } = useLocalize()
  const styles = useStyles(themed)
  if (!activeSession) return null
  const days = getCompletedSessions(activeSession, item)
  const done = days.filter(Boolean).length
  const text =
    done > 0 ? labelled(t('common.day'), `${done}/${days.length}`) : t('workout_plans.plan_started')
  return (
    <View style={styles.progress}>
      <Text
        variant={variant === 'card' ? 'footnote' : 'headline'}
        weight="600"
        color="primary"
        tabular
        style={textColor !== undefined && { color: textColor }}
      >
        {text.toUpperCase()}
      </Text>
      {done > 0 && (
        <View aria-hidden style={[styles.bar, styles[variant]]}>
          {days.length > MOST_SEGMENTS ? (
            <View style={styles.segment}>
              <View style={[styles.fill, { width: `${(done / days.length) * 100}%` }]} />
            </View>
          ) : (
            days.map((isDone, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a segment is nothing but its place
              <View key={index} style={[styles.segment, isDone && styles.fill]} />
            ))
          )}
        </View>
      )}
    </View>
  )
}

const themed = createStyleSheet((colors) => ({
  progress: { gap: 3 },
  bar: { ...KEEPS_COLOR, flexDirection: 'row', columnGap: 2 },
  // Half as far apart, or 80 days would leave a card only the gaps.
  card: { height: 4, columnGap: 1 },
  header: { height: 5 },
  segment: { flex: 1, borderRadius: Radius.Full, backgroundColor: colors.Gray(4) },
  fill: { height: '100%', borderRadius: Radius.Full, backgroundColor: colors.Primary },
}))
