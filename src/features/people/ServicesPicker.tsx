/*
 * Fits the ranked cards to trainer services: it supplies the choices with an emoji and a
 * translated title for each, while the chosen list and its changes stay with the caller.
 */
import type { TrainerServices } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { trainerServiceEmojis, trainerServices } from '#/services/profileLists'
import { RankedChoices } from './RankedChoices'

interface Props {
  /** In the order of choosing. */
  value: readonly TrainerServices[]
  onChange(value: TrainerServices[]): void
  animationDelay?: number
}

export function ServicesPicker(props: Props) {
  const { t } = useLocalize()
  return (
    <RankedChoices
      {...props}
      choices={trainerServices}
      iconOf={(service) => trainerServiceEmojis[service]}
      titleOf={(service) => t(`enums.trainer_services.${service}`)}
    />
  )
}
