/*
 * Lists the ways to start a workout in a bottom sheet. The parent opens it through the ref, which
 * is passed straight on to the sheet, so nothing here tracks whether it is open. Apart from one
 * row that navigates by itself, the rows leave their work to the functions in `starts`.
 */
import type { Ref } from 'react'
import { useRole } from '#/auth/authStore'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { icons } from '#/ui'
import type { NavigationRowProps } from '#/ui/components/rows/NavigationRow'
import { BottomActionSheet } from '#/ui/components/sheets/BottomActionSheet'
import type { SheetHandle } from '#/ui/components/sheets/BottomSheet'
import { repeatLoggedWorkout, startEmpty, startFromRoutine, startRepMaxTest } from './starts'

/** The ways to start a workout. */
export function StartSheet({ ref }: { ref: Ref<SheetHandle> }) {
  const { t } = useLocalize()
  const { isAdmin } = useRole()
  // The entry for admins is `false` for everybody else, which the element type allows for. This
  // keeps the order of the rows readable in one place, at the price of the filter below.
  const buttons: (NavigationRowProps | false)[] = [
    {
      testID: 'start-new-workout-button',
      icon: icons.plus,
      title: t('new_workout_sheet.new_workout'),
      label: t('new_workout_sheet.new_workout_footer'),
      onPress: startEmpty,
    },
    isAdmin && {
      icon: icons.autoGraph,
      title: 'Matched routine',
      label: 'Get a routine from us',
      onPress: () => Navigation.navigate('TROverallGoal'),
    },
    {
      testID: 'repeat-routine-button',
      icon: icons.repeat,
      title: t('new_workout_sheet.repeat_workout_from_routine'),
      onPress: startFromRoutine,
    },
    {
      testID: 'repeat-workout-button',
      icon: { type: 'MaterialCommunityIcons', name: 'history' },
      title: t('new_workout_sheet.repeat_workout'),
      label: t('new_workout_sheet.repeat_workout_desc'),
      onPress: repeatLoggedWorkout,
    },
    {
      testID: 'start-rep-max-test-button',
      icon: { type: 'MaterialCommunityIcons', name: 'weight-lifter' },
      title: t('rep_max_test.title'),
      label: t('rep_max_test.footer'),
      onPress: startRepMaxTest,
    },
  ]
  // Drops the `false` of a hidden row, which is no row that the sheet could draw. With the strict
  // comparison TypeScript also knows that only row props remain.
  return (
    <BottomActionSheet
      ref={ref}
      headerOptions={{ title: t('workout.start_workout') }}
      buttons={buttons.filter((button) => button !== false)}
    />
  )
}
