/*
 * Tests a name against the own keys of MeasureMuscleGroup, so inherited names such as toString
 * don't pass, and renders a titled placeholder without data.
 */
import { MeasureMuscleGroup } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { EmptyListPlaceholder } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'

/** An address may name anything. */
export const isKnownSite = (name: string) => Object.hasOwn(MeasureMuscleGroup, name)

export function UnknownSite() {
  const { t } = useLocalize()
  useHeader({ title: t('bodyweight.body_measurement') })
  return <EmptyListPlaceholder noQueryData />
}
