/*
 * Describes a plan or routine from top to bottom: its length in weeks, its name, its levels with
 * an optional mark for new ones, then its goals and its types. The values from the API are turned
 * into translated labels, and those of the tags and the length are set in capitals. Goals and
 * types share one component for their rows of tags.
 */
import { StyleSheet, View } from 'react-native'
import type { AdvancementLevel, WorkoutGoal, WorkoutType } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { Spacer } from '../pieces/Spacer'
import { Tag } from '../pieces/tags/Tag'
import { Text } from '../text/Text'

const NEW = 'NEW'

interface Props {
  name: string
  /**
   * Only undefined hides the line; 0 is still shown as a count.
   */
  numberOfWeeks?: number
  advancementLevel: AdvancementLevel | AdvancementLevel[]
  workoutGoal: WorkoutGoal | WorkoutGoal[]
  workoutType: WorkoutType | WorkoutType[]
  isNew?: boolean
}

/** What a featured plan or routine is, under its picture. */
export function PublicWorkoutInfoHeader(props: Props) {
  const { name, numberOfWeeks, advancementLevel, workoutGoal, workoutType, isNew } = props
  const { t } = useLocalize()
  // Wrapping and flattening accepts one value or several: a lone goal becomes a list of one, while
  // a list of two stays a list of two. An empty list gives no tags. The translation key is built
  // from the value, so a new goal needs its own entry under enums.workout_goal.
  const goals = [workoutGoal].flat().map((goal) => t(`enums.workout_goal.${goal}`))
  const types = [workoutType].flat().map((type) => t(`enums.workout_type.${type}`))
  return (
    <>
      {numberOfWeeks !== undefined && (
        <Text variant="subhead" weight="500">
          {t('intl.counted.weeks', { count: numberOfWeeks }).toUpperCase()}
        </Text>
      )}
      <Text variant="title1" weight="bold" role="heading">
        {name}
      </Text>
      <View style={styles.levels}>
        {[advancementLevel].flat().map((level) => (
          <Tag.Rounded key={level} color="primary" size="large">
            {t(`enums.advancement_level.${level}`).toUpperCase()}
          </Tag.Rounded>
        ))}
        {isNew && (
          <Tag.Rounded full color="primary" size="large" style={styles.new}>
            {NEW}
          </Tag.Rounded>
        )}
      </View>
      <Spacer />
      <Features texts={goals} />
      <Features texts={types} />
    </>
  )
}

/**
 * The text serves as the key, so the labels within one list must differ. A goal and a type may
 * read the same, as they stand in separate lists.
 */
const Features = ({ texts }: { texts: string[] }) => (
  <View style={styles.features}>
    {texts.map((text) => (
      <Tag.Feature key={text} type="level" style={styles.feature}>
        {text.toUpperCase()}
      </Tag.Feature>
    ))}
  </View>
)

const styles = StyleSheet.create({
  levels: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 4 },
  new: { marginStart: 'auto' },
  features: { flexDirection: 'row', flexWrap: 'wrap' },
  feature: { marginEnd: 6, marginBottom: 4 },
})
