import { useEffect, useState, useSyncExternalStore } from 'react'
import { signedInUser } from '#/auth/session'
import { useNavigationOptions } from '#/navigation/headerPresets'
import { StaticNav } from '#/navigation/presentations'
import { app } from '#/platform/app'
import { RemoteConfig } from '#/services/remoteConfig'
import { MMKVKeys } from '#/services/storage/settings'
import { useStoredText } from '#/services/storage/useStored'
import { useTheme } from '#/ui'
import { openInvitation, openWaitingLink } from './links'
import { ModalStack } from './ModalStack'
import { currentPhase, onPhaseChange } from './phase'
import { Stack, StackNavigator, useScreens } from './stack'
import { authorizedGroups, isTabSet, openGroups } from './stacks'
import { CoachTabsNavigator, TabsNavigator } from './tabs/TabsNavigator'

/**
 * Which screens exist follows the session: signing out takes everything of the user off the screen,
 * whoever asked for it and wherever the user was.
 */
export function RootStackNavigation() {
  const phase = useSyncExternalStore(onPhaseChange, currentPhase)
  // An administrator changes the account without passing through another phase.
  const user = useSyncExternalStore(onPhaseChange, signedInUser)
  const { NavigatorBaseOptions } = useNavigationOptions()
  const { isDark } = useTheme().colors
  const screens = useScreens()
  const isSignedIn = phase !== 'signedOut'
  const hasTabs = isTabSet(phase)

  // The questions before a sign-up stay on the screen through it. A sign-out takes them off.
  const [departures, setDepartures] = useState({ phase, count: 0 })
  if (departures.phase !== phase) {
    setDepartures({ phase, count: departures.count + Number(!isSignedIn) })
  }

  useEffect(() => {
    if (hasTabs) openWaitingLink()
  }, [hasTabs])

  const [invitation] = useStoredText(MMKVKeys.BRANCH.COACH_INVITATION_TOKEN)
  useEffect(() => {
    if (hasTabs && invitation) openInvitation(invitation)
  }, [hasTabs, invitation])

  // By itself Android keeps to the appearance that its own settings had when the app came up.
  useEffect(() => app.setButtonBar(isDark ? 'dark' : 'light'), [isDark])

  return (
    <StackNavigator screenOptions={{ headerShown: false, ...NavigatorBaseOptions }}>
      <Stack.Group navigationKey={`${departures.count}`}>
        {phase === 'signedOut' && screens({ signedOut: null, onboardingV3: null })}
        {phase === 'onboarding' &&
          screens(
            RemoteConfig.onboarding_design === 'v3' ? { onboardingV3: null } : { onboarding: null },
          )}
      </Stack.Group>
      {phase === 'Tabs' && (
        <Stack.Screen name="Tabs" navigationKey={user} component={TabsNavigator} />
      )}
      {phase === 'CoachTabs' && (
        <Stack.Screen name="CoachTabs" navigationKey={user} component={CoachTabsNavigator} />
      )}

      {/* These leave with the screens beneath them, or they would be left without a way back. */}
      <Stack.Group navigationKey={phase}>
        {screens(isSignedIn ? { ...openGroups, ...authorizedGroups } : openGroups)}
        {isSignedIn && (
          <Stack.Screen name="Modal" component={ModalStack as never} options={StaticNav.modal} />
        )}
      </Stack.Group>
    </StackNavigator>
  )
}
