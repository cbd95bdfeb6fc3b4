/*
 * Builds the function that opens an action sheet for one weight entry, with its date and weight as
 * the title. Editing is passed straight to the caller, while a rejected delete is caught and
 * reported, so the caller need not handle it.
 */
import type { WeightMeasurementDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { labelled } from '#/localization/labelled'
import { ThemedActionSheet } from '#/services/feedback/actionSheet'
import { reportFailure } from '#/services/feedback/reportFailure'
import { paragraphFormatting } from '#/utils/texts'
import { useUnits } from '#/workout/arithmetic/useUnits'

interface Actions {
  onEdit(entry: WeightMeasurementDto): void
  /** Its failure is reported here. */
  onDelete(entry: WeightMeasurementDto): Promise<unknown>
}

/** Gives what a long press on a body weight opens. */
export function useWeightActions({ onEdit, onDelete }: Actions) {
  const { t, moment } = useLocalize()
  const { printUnits } = useUnits()
  return (entry: WeightMeasurementDto) => {
    const date = moment(entry.createdAt).format('LL')
    const weight = labelled(t('bodyweight.weight'), printUnits(entry.weight))
    // `destructiveButtonIndex` marks Delete by its place in `options`, so it has to change along
    // with their order.
    ThemedActionSheet({
      title: `${date} ${paragraphFormatting(weight)}`,
      options: [
        { title: t('common.button.edit'), onPress: () => onEdit(entry) },
        { title: t('common.button.delete'), onPress: () => onDelete(entry).catch(reportFailure) },
      ],
      destructiveButtonIndex: 1,
    })
  }
}
