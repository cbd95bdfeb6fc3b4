import { keyboardCommands } from '#/features/keyboard/bus'
import { useLocalize } from '#/localization/LocalizationContext'
import type { CycleUnit } from '#/state/generator/records'
import { ThemedTabs } from '#/ui/components/tabs/ThemedTabs'
import { unitSummary, unitTitle } from './unitTexts'

interface Props {
  units: CycleUnit[]
  disabled?: boolean
  onSelect(unitIndex: number): void
}

/** The strip alone: the screen draws the unit that it edits, so the two can't differ. */
export function UnitTabs({ units, disabled, onSelect }: Props) {
  const { t } = useLocalize()
  return (
    <ThemedTabs
      title={t('workout_blocks.workout_units')}
      data={units}
      disabled={disabled}
      renderTabTitle={unitTitle}
      renderTabSubtitle={unitSummary}
      onTabPress={(index) => {
        keyboardCommands.dismiss()
        onSelect(index)
      }}
    />
  )
}
