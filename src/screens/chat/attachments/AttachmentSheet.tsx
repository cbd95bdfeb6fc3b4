/*
 * Shows the details of a chat attachment in a bottom sheet, laid out by the kind of record.
 * Whether the message was received decides two things: if there is a menu for copying, and whose
 * workout the details are taken to be. The menu is built once here and handed to the layout in
 * use, which places it where its heading leaves room. A finished menu action closes the sheet
 * through its ref.
 */
import { type ReactNode, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { MessageDto, RoutineDto, WorkoutProgramDto } from '#/api'
import { DescriptionWithVisualization } from '#/features/plans/DescriptionWithVisualization'
import { WorkoutPlanBlockInfo } from '#/features/plans/WorkoutPlanBlockInfo'
import { RoutineExerciseList } from '#/features/routines/RoutineExerciseList'
import { LoggedWorkout } from '#/features/workoutLog/details/LoggedWorkout'
import { WorkoutDetailsHeaderSection } from '#/features/workoutLog/preview/WorkoutDetailsHeaderSection'
import { LifterContext } from '#/features/workoutLog/routePupil'
import { useLocalize } from '#/localization/LocalizationContext'
import { getLocalizedValue } from '#/localization/localized'
import { ChatUtils } from '#/state/chat/chatUtils'
import type { ChatAttachment } from '#/state/chat/types'
import { Header, SectionHeader, Spacer, Spacing, Text, useTheme } from '#/ui'
import { ExpandableText } from '#/ui/components/pieces/ExpandableText'
import { BottomSheetList } from '#/ui/components/sheets/BottomSheetList'
import { BottomSheetScrollView } from '#/ui/components/sheets/BottomSheetScrollView'
import type { SheetControls } from '#/ui/components/sheets/useSheetMotion'
import { receiverActions } from './receiverActions'

/**
 * The record must be loaded before the sheet is mounted; there is no waiting state here.
 */
interface Props {
  message: MessageDto
  record: ChatAttachment
  onClose(): void
}

/** All of an attachment. Its receiver also gets the menu that copies it. */
export function AttachmentSheet({ message, record, onClose }: Props) {
  // Closing goes through these controls rather than straight to `onClose`, which would have the
  // owner unmount the sheet at once.
  const sheet = useRef<SheetControls>(null)
  const { bottom } = useSafeAreaInsets()
  // Own messages give `false` for the menu, which React draws as nothing, so the layouts below
  // need no check of their own.
  const isReceived = ChatUtils.isReceiverMessage(message)
  const menu = isReceived && (
    <Header.Options actions={receiverActions(message, record, () => sheet.current?.close())} />
  )
  // The layout is chosen by a field of the record: `blocks`, `exercises` or `workoutExercises`.
  // For a received workout the context names the sender as the lifter; for the user's own it is
  // undefined.
  return (
    <BottomSheetList
      ref={sheet}
      aria-label={ChatUtils.getReplyContent(message)}
      snapPoints={['60%']}
      enableDynamicSizing
      onClose={onClose}
    >
      <BottomSheetScrollView contentContainerStyle={{ paddingBottom: bottom + Spacing.Large }}>
        {'blocks' in record && <PlanDetails plan={record} menu={menu} />}
        {'exercises' in record && <RoutineDetails routine={record} menu={menu} />}
        {'workoutExercises' in record && (
          <LifterContext value={isReceived ? message.senderId : undefined}>
            <LoggedWorkout workout={record} headerRight={menu} withoutLinks />
          </LifterContext>
        )}
      </BottomSheetScrollView>
    </BottomSheetList>
  )
}

/**
 * The name and notes are passed as a render function, so the header section decides where they go.
 * The menu has a row of its own above. Empty notes leave out the expandable text altogether.
 */
function RoutineDetails({ routine, menu }: { routine: RoutineDto; menu: ReactNode }) {
  const { colors } = useTheme()
  const { name, notes, exercises } = routine
  const renderTitle = () => (
    <>
      <Text variant="title3" weight="600" role="heading">
        {name}
      </Text>
      {notes ? (
        <ExpandableText
          numberOfLines={7}
          style={styles.notes}
          backgroundColor={colors.BackgroundSecondary}
        >
          {notes}
        </ExpandableText>
      ) : null}
    </>
  )
  return (
    <>
      <View style={styles.menu}>{menu}</View>
      <WorkoutDetailsHeaderSection exercises={exercises} renderTitle={renderTitle} />
      <RoutineExerciseList routineExercises={exercises} mode="basic" />
    </>
  )
}

/**
 * The menu shares the row of the title here, unlike in a routine.
 */
function PlanDetails({ plan, menu }: { plan: WorkoutProgramDto; menu: ReactNode }) {
  const { t } = useLocalize()
  // With `||` an empty name falls back to the general title too, which `??` would let through as a
  // blank heading.
  const title = getLocalizedValue(plan.name) || t('workout_plans.workout_plan')
  return (
    <>
      <SectionHeader hideDivider title={title} rightHeader={menu} />
      <Spacer />
      <DescriptionWithVisualization program={plan} />
      <WorkoutPlanBlockInfo program={plan} />
    </>
  )
}

/**
 * The menu's row spans the sheet, so aligning to the end puts the button at the trailing edge.
 */
const styles = StyleSheet.create({
  notes: { fontSize: 13 },
  menu: { alignItems: 'flex-end', paddingHorizontal: Spacing.Horizontal },
})
