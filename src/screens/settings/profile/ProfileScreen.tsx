/*
 * Lays out the profile tab as a scrolling column of groups, nearly all of whose rows do nothing
 * but navigate. The parts that depend on the user's data are components of their own, which read
 * their stores themselves and get no props from here. This screen decides just one thing, whether
 * to show the card for finding a coach, from the role and the remote configuration.
 */
import { useRole } from '#/auth/authStore'
import { CoachSwitcherHeader } from '#/features/coach/CoachSwitcherHeader'
import { toHeading } from '#/localization/heading'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { RemoteConfig } from '#/services/remoteConfig'
import { icons, ScreenScrollView } from '#/ui'
import { MessageCard } from '#/ui/components/cards/MessageCard'
import { Row } from '#/ui/components/rows/Row'
import { useHeader } from '#/ui/components/screens/useHeader'
import { CooperationGroup } from './CooperationGroup'
import { HeaderButtons } from './HeaderButtons'
import { MeasurementsGroup } from './MeasurementsGroup'

/** The user's own body data and tools. */
export default function ProfileScreen() {
  const { t } = useLocalize()
  const { isCoach } = useRole()
  // The buttons go in as a component rather than as ready elements, so HeaderButtons runs its own
  // hooks and follows the coach view without this screen having to pass it on.
  useHeader({ headerRight: () => <HeaderButtons /> })

  // The order of the children is the order on the screen. CooperationGroup renders nothing for a
  // user without a trainer, in which case the measurements follow directly on the header or the
  // card. The card needs both conditions: a coach doesn't see it even when find_coach is on, and
  // nobody does when it is off. The exercise list is the one target nested in another navigator,
  // so it is named through Modal and its screen parameter.
  return (
    <ScreenScrollView testID="scrollView" showsVerticalScrollIndicator={false}>
      <CoachSwitcherHeader />
      {!isCoach && RemoteConfig.find_coach && (
        <MessageCard
          title={t('message_banner.find_coach.title')}
          message={t('message_banner.find_coach.description')}
          buttons={[
            {
              title: t('message_banner.find_coach.button'),
              // Navigating leaves the card in place: it has no dismissed state and is there again
              // on return, for as long as the role and the configuration stay the same.
              onPress: () => Navigation.navigate('FindCoach'),
            },
          ]}
        />
      )}
      <CooperationGroup />
      <MeasurementsGroup />
      <Row.Group variant="primary" largeTitle={t('one_rep_max.calculators')}>
        <Row.Button
          testID="load-the-bar-button"
          icon={{ name: 'barbell-outline' }}
          title={t('bar_calculator.title')}
          onPress={() => Navigation.navigate('LoadBarTab')}
        />
        <Row.Button
          icon={icons.calculator}
          title={t('one_rep_max.one_rep_max_calculator')}
          onPress={() => Navigation.navigate('OneRepMaxCalculator')}
        />
        <Row.Button
          icon={icons.at}
          title={t('rpe_rir_calculator.title')}
          onPress={() => Navigation.navigate('RIRRPECalculator')}
        />
      </Row.Group>
      <Row.Group variant="primary">
        <Row.Button
          testID="exercise-list-button"
          icon={{ type: 'MaterialCommunityIcons', name: 'clipboard-list-outline' }}
          title={t('exercise.exercise_list')}
          onPress={() => Navigation.navigate('Modal', { screen: 'ExerciseList' })}
        />
        <Row.Button
          icon={{ type: 'MaterialCommunityIcons', name: 'shape-oval-plus' }}
          title={toHeading(t('bands.training_bands'))}
          onPress={() => Navigation.navigate('TrainingBandList')}
        />
      </Row.Group>
      <Row.Group variant="primary">
        <Row.Button
          testID="statistics-button"
          icon={{ type: 'MaterialCommunityIcons', name: 'chart-line' }}
          title={t('statistics.statistics')}
          onPress={() => Navigation.navigate('Statistics')}
        />
        <Row.Button
          icon={{ name: 'people-outline' }}
          title={t('social.title')}
          onPress={() => Navigation.navigate('Feed')}
        />
      </Row.Group>
    </ScreenScrollView>
  )
}
