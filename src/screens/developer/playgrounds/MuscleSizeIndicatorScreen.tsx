import { useLocalize } from '#/localization/LocalizationContext'
import { ScreenScrollView } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { sum } from '#/utils/lists'
import { BodySchema, type MuscleGroup } from '#/workout/muscles/muscleGroups'
import { MaleVolumeSchema } from '#/workout/muscles/volumeSchemas'

export default function MuscleSizeIndicatorScreen() {
  const { t } = useLocalize()
  return (
    <ScreenScrollView tabIndex={0}>
      <Row.Group>
        {(Object.keys(BodySchema) as MuscleGroup[]).map((group) => (
          <Row.Button
            key={group}
            title={t(`enums.muscle_group.${group}`)}
            value={sum(BodySchema[group], (muscle) => MaleVolumeSchema[muscle].power)}
          />
        ))}
      </Row.Group>
    </ScreenScrollView>
  )
}
