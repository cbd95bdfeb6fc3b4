/*
 * Finds the coach's relation with the pupil named in the route and shows it as a header with a
 * menu above a set of tabs. Until there is a relation, `MissingRecord` takes the place of the
 * tabs. `PupilTabs` shows the overview for any relation, and adds the four tabs of records only if
 * the relation has open records. In that case it also refreshes those records when the screen
 * comes into view.
 */
import { useEffect } from 'react'
import type { CooperationDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { useIsInView } from '#/navigation/isInFront'
import type { ScreenProps } from '#/navigation/params/all'
import { fetchFirstPupilPages, refreshPupilPages } from '#/state/coach/pupilRecords'
import { PupilUtils } from '#/state/coach/pupilUtils'
import { usePupilPlanSessionsStore } from '#/state/plans/pupilSessionStore'
import { useProfilesStore } from '#/state/profiles/profileStore'
import { Header } from '#/ui'
import { MissingRecord } from '#/ui/components/screens/MissingRecord'
import { useHeader } from '#/ui/components/screens/useHeader'
import { type TopTab, TopTabs } from '#/ui/components/tabs/TopTabs'
import { PupilRowContextMenu } from '../PupilRowContextMenu'
import { useRelation } from '../useRelation'
import { PupilAnalyticsScreen } from './PupilAnalyticsScreen'
import { PupilBodyMeasurementsScreen } from './PupilBodyMeasurementsScreen'
import { PupilHeader } from './PupilHeader'
import { PupilOverviewScreen } from './PupilOverviewScreen'
import { PupilWeightMeasurementsScreen } from './PupilWeightMeasurementsScreen'
import { PupilWorkoutLogScreen } from './PupilWorkoutLogScreen'
import { UnfinishedWorkout } from './UnfinishedWorkout'

/** On a phone the fourth tab peeks in, which tells that there are more. */
const TAB_WIDTH = 104

export default function PupilDetailsTabScreen({ route }: ScreenProps<'PupilDetails'>) {
  const { pupilId, pupilName = '' } = route.params
  const { t } = useLocalize()
  const { relation, ...lookup } = useRelation(pupilId)

  // `pupilName` from the route serves as the title until the relation is there. The photo, the
  // name and the menu need the relation itself, so they are left out until then.
  useHeader({
    title: relation ? PupilUtils.getPupilName(relation) : pupilName,
    headerTitle: () => relation && <PupilHeader relation={relation} />,
    headerRight: () =>
      relation && (
        <PupilRowContextMenu trainerPupil={relation} {...Header.menu()}>
          <Header.Options />
        </PupilRowContextMenu>
      ),
  })

  // The key mounts the tabs anew for another relation, so no state of the former one is carried
  // over.
  if (relation) return <PupilTabs key={relation.id} relation={relation} />
  return <MissingRecord {...lookup} title={t('social.user_not_found')} />
}

function PupilTabs({ relation }: { relation: CooperationDto }) {
  const { pupil, pupilId } = relation
  const { t } = useLocalize()
  // This one flag decides on the refresh, on the reminder of an unfinished workout and on the tabs
  // of records, so the three can't disagree.
  const isOpen = PupilUtils.hasOpenRecords(relation)
  const isInView = useIsInView()

  useEffect(() => {
    // Nothing here shows the profile; it is only made ready for the header's link.
    useProfilesStore
      .getState()
      .fetchProfileAsync(pupilId)
      .catch(() => {})
  }, [pupilId])

  // `isInView` is among the dependencies so that coming back to this screen refreshes again, as
  // does a relation whose records open while it is in view.
  useEffect(() => {
    if (!isOpen || !isInView) return
    // Both requests start at once and neither is awaited; their results are not used here.
    void refreshPupilPages(pupilId)
    void usePupilPlanSessionsStore.getState().fetchSessionsAsync(pupilId)
  }, [pupilId, isOpen, isInView])

  const overview: TopTab = {
    title: t('analytics.overview.title'),
    content: <PupilOverviewScreen relation={relation} />,
  }
  // The log and the analytics are given as functions because they need to know whether their tab
  // is shown. The other tabs are plain elements.
  const records: TopTab[] = [
    {
      title: t('logs.header'),
      content: (isShown) => <PupilWorkoutLogScreen pupil={pupil} isShown={isShown} />,
    },
    {
      title: t('analytics.header'),
      content: (isShown) => <PupilAnalyticsScreen pupil={pupil} isShown={isShown} />,
    },
    { title: t('bodyweight.weight'), content: <PupilWeightMeasurementsScreen pupilId={pupilId} /> },
    {
      title: t('bodyweight.body_measurement'),
      content: <PupilBodyMeasurementsScreen pupilId={pupilId} />,
    },
  ]

  return (
    <>
      {isOpen && <UnfinishedWorkout pupilId={pupilId} />}
      <TopTabs
        tabs={isOpen ? [overview, ...records] : [overview]}
        tabWidth={TAB_WIDTH}
        // Fetches only what could not be had before.
        onSelect={() => void fetchFirstPupilPages(pupilId)}
      />
    </>
  )
}
