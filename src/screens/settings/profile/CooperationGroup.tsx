/*
 * Shows a group with a single button that depends on how many cooperations the trainer store
 * holds. With none the group is left out, with one the button opens that trainer's profile, and
 * with more it opens the trainer list.
 */
import type { CooperationDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { logger } from '#/services/logging/logger'
import { useTrainerStore } from '#/state/coach/trainerStore'
import { ProfileUtils } from '#/state/profiles/profileUtils'
import { icons } from '#/ui'
import { Row } from '#/ui/components/rows/Row'

/** The user's one trainer, or the way to all of them. */
export function CooperationGroup() {
  const { t } = useLocalize()
  // Two entries are enough to decide: a missing first means none, and a present second means more
  // than one, however long the list is.
  const [first, second] = useTrainerStore(({ coops }) => coops)
  if (!first) return null
  const { trainer } = first
  return (
    <Row.Group variant="primary" largeTitle={t('trainer.cooperation')}>
      {second ? (
        <Row.Button
          icon={{ type: 'MaterialCommunityIcons', name: 'account-group' }}
          title={t('trainer.trainers')}
          onPress={() => Navigation.navigate('TrainerList')}
        />
      ) : (
        <Row.Button
          icon={trainer?.profilePhoto ?? icons.personOutline}
          title={trainer ? ProfileUtils.getUserDisplayName(trainer) : undefined}
          onPress={() => openTrainerOf(first)}
        />
      )}
    </Row.Group>
  )
}

function openTrainerOf({ id, trainer }: CooperationDto) {
  // A cooperation can come without its trainer. The row then has the outline icon and no title,
  // and a press is logged instead of navigating without a user name.
  if (trainer) Navigation.navigate('PublicProfile', { userName: trainer.userName })
  else logger.error(`The cooperation ${id} has no trainer`)
}
