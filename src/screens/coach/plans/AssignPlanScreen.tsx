/*
 * Assigns a plan to a pupil, with optional notes, either as it is or as a copy. The state "copy"
 * drives this: undefined means the plan itself, an object means a copy and may name its folder.
 * Submitting finds the plan, makes the copy or takes up an earlier one, assigns it, and only then
 * leaves.
 */
import { useRef, useState } from 'react'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'
import type { WorkoutProgramDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import type { ScreenProps } from '#/navigation/params/all'
import { useCoachProgramFolders } from '#/state/coach/programFolderStore'
import { canEditWorkoutProgram, ownCopy } from '#/state/plans/ownership'
import { useWorkoutPlanApiStore } from '#/state/plans/planStore'
import { Alert, Header, icons, ScreenScrollView } from '#/ui'
import { useBusy } from '#/ui/buttons/useBusy'
import { Row } from '#/ui/components/rows/Row'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useUnsavedQuestion } from '#/ui/components/screens/useUnsavedQuestion'
import { leaving } from '#/ui/layout/leaving'
import { usePupilName } from '../useRelation'

/**
 * Reads the store at the moment of the call without subscribing, so a second try also finds a copy
 * that was created after the last render.
 */
const plans = useWorkoutPlanApiStore.getState
const findPlan = (planId?: string) => plans().myWorkoutPlans.find(({ id }) => id === planId)

/** A coach can be a pupil too. What their own coach gave them is passed on as a copy only. */
const isReceived = (plan?: WorkoutProgramDto) => plan !== undefined && !canEditWorkoutProgram(plan)

export default function AssignPlanScreen({ route, navigation }: ScreenProps<'AssignPlan'>) {
  const { workoutPlanId, pupilId } = route.params
  const { t } = useLocalize()
  const [isBusy, run] = useBusy()
  const [notes, setNotes] = useState<string>()
  const pupilName = usePupilName(pupilId)
  // The notes were saved on a screen of their own, but would be lost with this one.
  const leaveSaved = useUnsavedQuestion(Boolean(notes), { title: pupilName })
  // Decided once, when the screen opens. A plan that is not found counts as not received, and
  // submit then reports it as missing.
  const [needsCopy] = useState(() => isReceived(findPlan(workoutPlanId)))
  /** Present while a copy is wanted. */
  const [copy, setCopy] = useState<{ folderId?: string } | undefined>(needsCopy ? {} : undefined)
  const folderId = copy?.folderId
  // If the chosen folder is no longer in the store this is undefined: the row asks for a folder
  // again, and a copy is made without one.
  const folder = useCoachProgramFolders(({ folders }) => folders.find(({ id }) => id === folderId))
  // Nothing on screen depends on it, so a ref is enough to carry it from one try to the next.
  const madeCopyId = useRef<string>(undefined)

  /** The copy that a failed assignment has left behind serves the next try. */
  async function copyOf(plan: WorkoutProgramDto) {
    // Say the first try creates copy "c1" and the assignment fails: the second try finds "c1" and
    // creates nothing. Had "c1" been deleted in between, the lookup would fail and a new copy be
    // made.
    const made =
      findPlan(madeCopyId.current) ??
      (await plans().createAsync({ ...ownCopy(plan), workoutProgramFolderId: folder?.id }))
    // Set before the move below, so that a failed move does not lead to a second copy either.
    madeCopyId.current = made.id
    // Matters when the folder was changed between two tries: a copy made in folder A is moved to
    // B. With no folder chosen the copy stays where it is.
    if (folder && made.workoutProgramFolderId !== folder.id) {
      await plans().moveToFolder(made.id, folder.id)
    }
    return made
  }

  async function submit() {
    const plan = findPlan(workoutPlanId)
    if (!plan) return Alert.alert(t('workout_plans.not_found'))
    const { id } = copy ? await copyOf(plan) : plan
    await plans().assignToUser(id, pupilId, notes)
    // Reached only when each request before it has succeeded. After a rejection the screen
    // remains, with its notes, for another try.
    leaveSaved()
  }

  useHeader({
    headerRight: () => (
      <Header.Button
        isPreferred
        title={t('common.button.submit')}
        loading={isBusy}
        onPress={() => run(submit)}
      />
    ),
  })

  const editNotes = () =>
    Navigation.navigate('Modal', {
      screen: 'Notes',
      params: { title: t('coach.new_pupil.notes'), notes, onSubmit: setNotes },
    })

  const chooseFolder = () =>
    navigation.navigate('SelectPlanFolder', {
      selectedFolderId: folderId,
      // Closing without a choice keeps the earlier folder. Turning the switch off and on again
      // does drop it, since that starts from an empty object.
      onSelect: (chosen) => chosen && setCopy({ folderId: chosen.id }),
    })

  return (
    <ScreenScrollView>
      <Row.Group disabled={isBusy} largeTitle={pupilName}>
        <Row.Button
          headerTitle={t('coach.plan.notes_for_pupil')}
          title={notes ?? t('workout.add_notes')}
          onPress={editNotes}
        />
      </Row.Group>
      {copy && (
        <Animated.View entering={FadeIn} exiting={leaving(FadeOut)}>
          <Row.Group>
            <Row.Button
              headerTitle={t('folder.folder')}
              icon={icons.folder}
              title={folder?.name ?? t('folder.select_folder')}
              onPress={chooseFolder}
            />
          </Row.Group>
        </Animated.View>
      )}
      <Row.Group footerTitle={t('coach.plan.copy_plan_explainer')}>
        <Row.Switch
          title={t('coach.plan.make_a_copy')}
          value={copy !== undefined}
          disabled={needsCopy}
          onChange={(isOn) => setCopy(isOn ? {} : undefined)}
        />
      </Row.Group>
    </ScreenScrollView>
  )
}
