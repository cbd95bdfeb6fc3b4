/*
 * Adds a body weight entry, or edits one, with its goal, body fat and date. The fields hold texts,
 * the weights among them in the user's current unit. On each render `readWeightTexts` turns these
 * into values, and together with the date they become the result that `useFormHeader` can save.
 * While there are no values, nothing can be saved.
 */
import { useMemo, useState } from 'react'
import type { WeightMeasurementDto } from '#/api'
import { useToday } from '#/features/charts/useToday'
import { dayText } from '#/localization/dayText'
import { useLocalize } from '#/localization/LocalizationContext'
import { type BodyWeightValues, readWeightTexts } from '#/state/body/validation'
import { ScreenScrollView, SectionSpacer } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { useUnits } from '#/workout/arithmetic/useUnits'
import { DecimalRow } from './DecimalRow'
import { type Submit, useFormHeader } from './useFormHeader'
import { useWeightText } from './useWeightText'

export interface BodyWeightResult extends BodyWeightValues {
  date: number
}

interface Props {
  /** Whose weight it is, if not the user's own. */
  name?: string
  /** The entry to edit. */
  initialState?: WeightMeasurementDto
  /** A new entry takes over its goal. */
  previousData?: WeightMeasurementDto
  /** The form closes when this resolves, and reports it when it rejects. */
  onSubmit: Submit<BodyWeightResult>
}

export function BodyWeightForm({ name, initialState, previousData, onSubmit }: Props) {
  const { t } = useLocalize()
  const { unit, units, getCurrentUnit } = useUnits()
  // A missing weight or goal is converted as 0 kg, so neither null nor undefined ends up as text
  // in a field.
  const inUnit = (kilograms?: number | null) => String(getCurrentUnit(kilograms ?? 0))

  const today = useToday()
  // biome-ignore lint/correctness/useExhaustiveDependencies: a form may be left open until the morning
  const now = useMemo(() => new Date(), [today])
  // For a new entry the state stays undefined until a date is picked, so until then the date
  // follows `now`, which is also the latest day the picker offers. An edited entry starts with its
  // own `createdAt`.
  const [date = now.getTime(), setDate] = useState(initialState?.createdAt)
  const [weight, setWeight] = useWeightText(initialState ? inUnit(initialState.weight) : '')
  // A percentage has no unit to follow, so plain state is enough. A missing value becomes an empty
  // text instead of "undefined".
  const [bodyFat, setBodyFat] = useState(String(initialState?.bodyfat ?? ''))
  // Either the entry being edited or, for a new one, just the goal to take over. The goal's own
  // text starts as undefined, so its default is worked out anew on each render until the user
  // types. A field that the user has emptied holds '' and stays empty, since only undefined brings
  // the default back.
  const opened = initialState ?? { goal: previousData?.goal }
  // The previous entry may arrive after the form has opened.
  const [goal = inUnit(opened.goal), setGoal] = useWeightText(undefined)

  const values = readWeightTexts({ weight, goal, bodyFat }, unit, opened)
  const field = useFormHeader({
    title: t(initialState ? 'bodyweight.update_weight' : 'bodyweight.add_weight'),
    name,
    result: values && { ...values, date },
    onSubmit,
  })

  return (
    <ScreenScrollView>
      <SectionSpacer />
      <Row.Group title={name}>
        <DecimalRow
          {...field}
          autoFocus
          title={t('bodyweight.weight')}
          placeholder={units}
          value={weight}
          onChangeText={setWeight}
        />
        <DecimalRow
          {...field}
          title={t('common.goal')}
          placeholder={units}
          value={goal}
          onChangeText={setGoal}
        />
        <DecimalRow
          {...field}
          title={t('bodyweight.body_fat_level')}
          placeholder="%"
          value={bodyFat}
          onChangeText={setBodyFat}
        />
        <Row.DatePicker
          rowVariant="input"
          title={t('common.date')}
          value={date}
          displayedValue={dayText(date)}
          maximumDate={now}
          onChange={(chosen) => setDate(chosen.getTime())}
        />
      </Row.Group>
    </ScreenScrollView>
  )
}

BodyWeightForm.displayName = 'BodyWeightScreenForm'
