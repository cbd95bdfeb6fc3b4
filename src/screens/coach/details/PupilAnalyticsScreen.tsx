/*
 * Shows a pupil's worked muscles on a body drawing, with a tooltip that explains it. The workout
 * data is fetched by the pupil's id, while gender comes from the profile and body weight from a
 * hook of its own. Pressing a muscle group opens the list of exercises behind it for the same
 * pupil.
 */
import { StyleSheet, View } from 'react-native'
import type { PupilDto } from '#/api'
import { BodyVisualizationAnalytics } from '#/features/charts/muscles/BodyVisualizationAnalytics'
import { useVisualizationData } from '#/features/charts/muscles/useVisualizationData'
import { useLiftersWeight } from '#/features/workoutLog/routePupil'
import { useLocalize } from '#/localization/LocalizationContext'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { MMKVKeys } from '#/services/storage/settings'
import { ScreenScrollView, SectionSpacer } from '#/ui'
import { OneTimeTooltip } from '#/ui/components/tooltip/OneTimeTooltip'

/** The muscles that the pupil has worked in the last seven days. */
export function PupilAnalyticsScreen({ pupil, isShown }: { pupil: PupilDto; isShown: boolean }) {
  const { t } = useLocalize()
  const navigation = useStackNavigation()
  const bodyWeight = useLiftersWeight()
  const performed = useVisualizationData(pupil.id)
  // The tooltip hangs on `isShown`, so that it waits until this page is the one being looked at.
  // Its popover needs an element to point at, which is what the tiny view inside it is for.
  return (
    <ScreenScrollView>
      <SectionSpacer />
      <BodyVisualizationAnalytics
        workoutExercises={performed}
        gender={pupil.gender}
        bodyWeight={bodyWeight}
        onMuscleGroupPress={(muscleGroup) =>
          navigation.navigate('AnalyticsPerformedExercises', { muscleGroup, pupilId: pupil.id })
        }
      />
      <View style={styles.chest}>
        <OneTimeTooltip
          showOnFocus
          condition={isShown}
          mmkvKey={MMKVKeys.TOOLTIP.PUPIL_BODY_VOLUME_SHOWN}
          popover={t('tooltip.pupil_body_volume')}
        >
          <View style={styles.point} />
        </OneTimeTooltip>
      </View>
    </ScreenScrollView>
  )
}

/**
 * An invisible point of one by one, laid over the drawing at 30% of the height and 45% of the
 * width. It ignores the pointer, so the muscles beneath it can still be pressed.
 */
const styles = StyleSheet.create({
  chest: { position: 'absolute', top: '30%', start: '45%', pointerEvents: 'none' },
  point: { width: 1, height: 1 },
})
