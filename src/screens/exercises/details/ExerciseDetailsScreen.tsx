/*
 * Shows everything about one exercise: name, description, image, facts, the muscles involved,
 * actions, alternatives and a footer. The id from the route is resolved by useExercise, and a
 * placeholder takes the page's place while there is no exercise. The route's pupilId is passed on
 * to the chart and the alternatives, so moving between them stays with the same pupil; the user's
 * own ExerciseRecord is left out then. If the route brings onAdd, the page also serves to add the
 * exercise.
 */
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { ExerciseDto } from '#/api'
import { useRole } from '#/auth/authStore'
import { ExerciseListItem } from '#/features/exercises/ExerciseListItem'
import { useLocalize } from '#/localization/LocalizationContext'
import { labelled } from '#/localization/labelled'
import { toSentence } from '#/localization/sentence'
import type { ScreenProps } from '#/navigation/params/all'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { Consts } from '#/services/constants'
import { Header, ImageWithPreview, icons, ScreenScrollView, Spacing, Text, useTheme } from '#/ui'
import { LargeHeaderRow } from '#/ui/components/rows/LargeHeaderRow'
import { MissingRecord } from '#/ui/components/screens/MissingRecord'
import { useHeader } from '#/ui/components/screens/useHeader'
import { bodyOnPage } from '#/visualization/onLight'
import { FullVisualization } from '#/visualization/Visualization'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { getExerciseDescription, getExerciseName } from '#/workout/exercises/names'
import { useExercise } from '../useExercise'
import { ExerciseActions } from './ExerciseActions'
import { ExerciseFacts } from './ExerciseFacts'
import { ExerciseRecord } from './ExerciseRecord'

export default function ExerciseDetailsScreen(props: ScreenProps<'ExerciseDetails'>) {
  const { route, navigation } = props
  const { id, pupilId, onAdd } = route.params
  const { t } = useLocalize()
  const { colors, Mixins } = useTheme()
  const { exercise, ...lookup } = useExercise(id)

  // Shared by the header icon and the history row, so both open the chart for the same exercise
  // and pupil.
  const openChart = () => navigation.navigate('ExerciseChart', { id, pupilId })

  // Goes back before it calls onAdd: if the callback navigated first, goBack would undo that step
  // instead of closing this page.
  function add() {
    // A quick second press finds the page no longer focused and is ignored; it would otherwise go
    // back and add once more.
    if (!navigation.isFocused()) return
    navigation.goBack()
    onAdd?.()
  }

  // Has to stand above the early return, because hooks must run on every render. That is why the
  // buttons deal with a missing exercise themselves, by being disabled.
  useHeader({
    // With onAdd, the Add button takes the place of the chart icon; the chart can still be opened
    // from ExerciseActions.
    headerRight: () =>
      onAdd ? (
        <Header.Button
          isPreferred
          title={t('common.button.add')}
          disabled={!exercise}
          onPress={add}
        />
      ) : (
        <Header.Icon
          {...icons.chart}
          aria-label={t('exercise.show_exercise_statistics')}
          disabled={!exercise}
          onPress={openChart}
        />
      ),
  })

  if (!exercise) return <MissingRecord {...lookup} title={t('exercise.not_found')} />

  // An empty description becomes null in the markup below, because React Native does not allow a
  // bare string directly inside a View.
  const description = getExerciseDescription(exercise)
  return (
    <ScreenScrollView disableBottomTabHeight>
      <View style={styles.top}>
        <Text variant="title1" role="heading">
          {getExerciseName(exercise)}
        </Text>
        {exercise.isVerified && (
          <Text variant="footnote" weight="500" color="secondary">
            {t('exercise_details.trenvo_library')}
          </Text>
        )}
        {description ? (
          <Text variant="subhead" color="inactive">
            {description}
          </Text>
        ) : null}
        {exercise.image && (
          <ImageWithPreview
            alt=""
            image={exercise.image}
            resizeMode="contain"
            style={styles.image}
          />
        )}
        <View style={[Mixins.border.top, styles.divider]} />
        <ExerciseFacts exercise={exercise} />
        <FullVisualization
          height={350}
          involvement={exercise.exerciseMuscles}
          style={bodyOnPage(colors)}
        />
        {!pupilId && <ExerciseRecord exercise={exercise} />}
      </View>
      <ExerciseActions exercise={exercise} onHistoryPress={openChart} />
      <Alternatives exercise={exercise} pupilId={pupilId} />
      <Footer exercise={exercise} />
    </ScreenScrollView>
  )
}

/**
 * Lists the exercises that can replace this one. Pressing one pushes another details page, so
 * going back returns here. It gets the pupilId but no onAdd, and therefore shows the chart icon in
 * its header.
 */
function Alternatives({ exercise, pupilId }: { exercise: ExerciseDto; pupilId?: string }) {
  const { t } = useLocalize()
  const navigation = useStackNavigation()
  const { exercises, oldMapping } = useExerciseStore()
  // Covers both a missing and an empty list, so the title does not appear for an exercise without
  // alternatives.
  if (!exercise.alternativeExerciseIds?.length) return null
  // Leaves out the exercise itself, ids that were merged into another exercise, and ids that the
  // store does not know. With alternatives a, b and c, where b is merged and c unknown, only a is
  // listed.
  const others = exercise.alternativeExerciseIds.flatMap((id) =>
    id === exercise.id || oldMapping[id] ? [] : (exercises[id] ?? []),
  )
  return (
    <>
      <LargeHeaderRow hideSeparator title={t('exercise.alternative_exercises')} />
      {others.map((other, index) => (
        <ExerciseListItem
          key={other.id}
          exercise={other}
          first={index === 0}
          onPress={({ id }) => navigation.push('ExerciseDetails', { id, pupilId })}
        />
      ))}
    </>
  )
}

/**
 * Closes the page with the exercise's name and where it comes from: a verified one is credited to
 * the app, any other shows its creation date if it has one. Admins also see how often it was used.
 */
function Footer({ exercise }: { exercise: ExerciseDto }) {
  const { isVerified, createdAt, usedCount } = exercise
  const { t, moment } = useLocalize()
  const { isAdmin } = useRole()
  const { border } = useTheme().Mixins
  const { bottom } = useSafeAreaInsets()
  // A condition that fails leaves false, undefined or 0 in the list, and filter(Boolean) removes
  // these before the join. A usedCount of 0 therefore gives no line instead of a bare 0.
  const lines = [
    getExerciseName(exercise),
    isVerified && t('exercise.this_exercise_is_created_by', { name: Consts.appName }),
    !isVerified && createdAt && labelled(t('common.created_at'), moment(createdAt).format('LL')),
    isAdmin && usedCount && toSentence(t('exercise_details.used_times', { count: usedCount })),
  ]
  // The bottom inset is added as a margin, which keeps the last line clear of the device's lower
  // edge.
  return (
    <View style={[border.top, styles.footer, { marginBottom: bottom }]}>
      <Text variant="footnote" color="inactive">
        {lines.filter(Boolean).join('\n')}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  top: { gap: Spacing.Base, paddingTop: Spacing.Large, paddingHorizontal: Spacing.Horizontal },
  image: { height: 250 },
  divider: { marginVertical: Spacing.Base },
  footer: {
    marginTop: Spacing.Large,
    marginHorizontal: Spacing.Horizontal,
    paddingVertical: Spacing.Large,
  },
})
