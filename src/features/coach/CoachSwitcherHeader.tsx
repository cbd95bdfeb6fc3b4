/*
 * Shows coaches a header with their role and a button for changing the view; other users see
 * nothing. The view that is open decides both the wording of the button and whether the one-time
 * tooltip may appear.
 */
import { useAuthStore } from '#/auth/authStore'
import { useIsCoachView } from '#/auth/coachView'
import { isCoachSelector, readableRoleSelector } from '#/auth/roles'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { Consts } from '#/services/constants'
import { MMKVKeys } from '#/services/storage/settings'
import { useTheme } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { SharedInputHeader } from '#/ui/components/rows/SharedInputHeader'
import { OneTimeTooltip } from '#/ui/components/tooltip/OneTimeTooltip'

/** The row by which a coach changes between the pupils and their own training. */
export function CoachSwitcherHeader() {
  const { t } = useLocalize()
  const isCoach = useAuthStore(isCoachSelector)
  const role = useAuthStore(readableRoleSelector)
  // In the coach view the button reads "Classic", otherwise "Coach": it names the view that it
  // leads to, not the one that is open.
  const isCoachView = useIsCoachView()
  const isNewDesign = useTheme().appStyle === 'v2'
  // This must stay below the hooks, because React needs the same hooks in the same order on each
  // render, also when the user becomes a coach while the row is mounted.
  if (!isCoach) return null

  return (
    <>
      {/* Outside the tooltip, whose overlay would make it unreadable. */}
      <SharedInputHeader title={role.toUpperCase()} isNewDesign={isNewDesign} />
      <OneTimeTooltip
        mmkvKey={MMKVKeys.TOOLTIP.CLASSIC_APP_SHOWN}
        condition={isCoachView}
        showOverlay
        popover={{
          title: t('popover.classic_app.title'),
          description: t('popover.classic_app.description'),
        }}
      >
        <Row.Group>
          <Row.Button
            variant="primary"
            isPreferred
            icon={{ type: 'MaterialCommunityIcons', name: 'whistle' }}
            title={`${Consts.appName} ${isCoachView ? 'Classic' : 'Coach'}`}
            onPress={() => void Navigation.switchToCoach()}
          />
        </Row.Group>
      </OneTimeTooltip>
    </>
  )
}
