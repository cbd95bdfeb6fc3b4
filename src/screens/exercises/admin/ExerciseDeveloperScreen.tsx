import { useExerciseListFilters } from '#/features/exercises/listFilters'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import type { ScreenProps } from '#/navigation/params/all'
import { ScreenScrollView } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'

export default function ExerciseDeveloperScreen({ navigation }: ScreenProps<'ExerciseDeveloper'>) {
  const { t } = useLocalize()
  const filters = useExerciseListFilters()
  return (
    <ScreenScrollView>
      <Row.Group>
        <Row.Button
          title="Exercise Analytics"
          onPress={() => navigation.navigate('ExerciseAnalytics')}
        />
        <Row.Button title="Exercise Merger" onPress={() => navigation.navigate('ExerciseMerger')} />
        <Row.Button
          title="Exercise Alternatives"
          onPress={() => navigation.navigate('AlternativeExerciseManager')}
        />
        <Row.Button
          title={t('exercise.exercise_list')}
          onPress={() => Navigation.navigate('ExerciseList')}
        />
      </Row.Group>
      <Row.Group title="SETTINGS">
        <Row.Switch
          title="Keep Exercise Filters"
          value={filters.keepFilters}
          onChange={filters.setKeepFilters}
        />
        <Row.Switch
          title="Hide non public exercises"
          value={filters.hideNonPublic}
          onChange={filters.setHideNonPublicFilters}
        />
        <Row.Button
          variant="danger"
          title="Clear Exercises from memory"
          onPress={useExerciseStore.getState().reset}
        />
      </Row.Group>
    </ScreenScrollView>
  )
}
