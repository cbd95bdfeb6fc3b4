/*
 * Draws one muscle group as a checkbox row and, while it is open, its muscles with a slider under
 * each selected one. Nothing about the selection is stored here: shares come in as a prop, and
 * each press or release hands a complete new map to onChange. Only the slider keeps state of its
 * own, the value under the finger.
 */
import { Fragment, useState } from 'react'
import { useLocalize } from '#/localization/LocalizationContext'
import { Row } from '#/ui/components/rows/Row'
import type { MuscleInvolvementMap } from '#/workout/muscles/involvement'
import { BodySchema, type MuscleGroup } from '#/workout/muscles/muscleGroups'
import { toggleMuscles } from './selection'

interface Props {
  group: MuscleGroup
  shares: MuscleInvolvementMap
  onChange: (shares: MuscleInvolvementMap) => void
}

/** A group, unfolded into its muscles while any of them is selected. */
export function MuscleGroupRows({ group, shares, onChange }: Props) {
  const { t } = useLocalize()
  const muscles = BodySchema[group]
  // Openness is derived, not stored: one non-zero share is enough. A missing share and a share of
  // 0 both count as unselected, so clearing the last muscle folds the group.
  const isOpen = muscles.some((muscle) => shares[muscle])
  return (
    <Row.Group>
      <Row.Checkbox
        title={t(`enums.muscle_group.${group}`)}
        icon={{ name: isOpen ? 'chevron-down' : 'chevron-forward' }}
        checked={isOpen}
        onPress={() => onChange(toggleMuscles(shares, muscles))}
      />
      {isOpen &&
        muscles.map((muscle) => (
          <Fragment key={muscle}>
            <Row.Checkbox
              title={t(`enums.muscle.${muscle}`)}
              checked={Boolean(shares[muscle])}
              onPress={() => onChange(toggleMuscles(shares, [muscle]))}
            />
            {shares[muscle] ? (
              <ShareSlider
                label={t(`enums.muscle.${muscle}`)}
                share={shares[muscle]}
                onRelease={(share) => onChange({ ...shares, [muscle]: share })}
              />
            ) : null}
          </Fragment>
        ))}
    </Row.Group>
  )
}

/** Only its own label follows the finger; form and figure change once, at the release. */
function ShareSlider(props: { label: string; share: number; onRelease: (share: number) => void }) {
  // Undefined except during a drag, when it takes precedence over the share from the props.
  const [dragged, setDragged] = useState<number>()
  return (
    <Row.Slider
      aria-label={props.label}
      minimumValue={5}
      maximumValue={100}
      step={5}
      value={dragged ?? props.share}
      formatValue={(share) => `${share}%`}
      onValueChange={setDragged}
      onSlidingComplete={(share) => {
        // Without this reset the slider would go on showing its own last value and ignore later
        // changes to the share, such as one copied from another exercise.
        setDragged(undefined)
        props.onRelease(share)
      }}
    />
  )
}
