/*
 * Shows tooltips that open from a text or a button, with their reports in a log above them, and
 * one that is tied to a condition and to the focus of its screen. For that last one a small
 * navigator of two screens runs inside the gallery. It is an independent tree, since a navigation
 * container may not otherwise stand inside another, and it leaves the document title to the page
 * around it.
 */
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native'
import {
  createNativeStackNavigator,
  type NativeStackScreenProps,
} from '@react-navigation/native-stack'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '../buttons/Button'
import { OneTimeTooltip } from '../components/tooltip/OneTimeTooltip'
import { Tooltip } from '../components/tooltip/Tooltip'
import { Text } from '../text/Text'
import { useTheme } from '../theme/ThemeContext'
import { type GallerySection, Specimen } from './section'
import { useLog } from './useLog'

export const tooltipsSection: GallerySection = { title: 'Tooltips', Content: Tooltips }

const effort = {
  title: 'Perceived effort',
  description: 'How hard the set felt, from 1 for no effort to 10 for all you had.',
}

type Routes = { Coach: undefined; Away: undefined }
/**
 * Created once, outside the component: a navigator made during a render would be a new component
 * type each time, and its screens would lose their state.
 */
const Stack = createNativeStackNavigator<Routes>()

function Tooltips() {
  // Calling log with a text only makes the handler; the entry is added when that handler runs. So
  // 'pressed' appears only if the press reaches the button inside its tooltip.
  const [log, logged] = useLog()
  const { NavigationTheme } = useTheme()
  return (
    <>
      {logged}
      <View style={styles.row}>
        <Tooltip popover="Repetitions in reserve" onClose={log('closed RIR')}>
          <Text color="primary">RIR</Text>
        </Tooltip>
        <Tooltip popover={effort} actionType="longPress" showOverlay disableChildInteraction>
          <Button size="small" title="Effort" onPress={log('pressed')} />
        </Tooltip>
        <Tooltip
          popover={effort}
          dismissMode="closePress"
          button={{ title: 'Find out more', onPress: log('more') }}
        >
          <Text color="primary">RPE</Text>
        </Tooltip>
      </View>
      <Specimen name="shown once">
        <View style={styles.screen}>
          <NavigationIndependentTree>
            <NavigationContainer theme={NavigationTheme} documentTitle={{ enabled: false }}>
              <Stack.Navigator screenOptions={{ headerShown: false }}>
                <Stack.Screen name="Coach" component={Coach} />
                <Stack.Screen name="Away" component={Away} />
              </Stack.Navigator>
            </NavigationContainer>
          </NavigationIndependentTree>
        </View>
      </Specimen>
    </>
  )
}

function Coach({ navigation }: NativeStackScreenProps<Routes, 'Coach'>) {
  const [isCoach, setCoach] = useState(false)

  // The condition turns true while this screen still has focus, and 50 ms later the other screen
  // covers it. The pause lets the new condition render first; without it both changes could fall
  // into one render. This screen stays mounted underneath, so the condition still holds when the
  // user comes back.
  function becomeCoach() {
    setCoach(true)
    setTimeout(() => navigation.navigate('Away'), 50)
  }

  return (
    <OneTimeTooltip
      mmkvKey="tooltip.gallery"
      condition={isCoach}
      showOnFocus
      popover="Your trainees are here"
    >
      <Button title="Become a coach and leave" onPress={becomeCoach} />
    </OneTimeTooltip>
  )
}

function Away({ navigation }: NativeStackScreenProps<Routes, 'Away'>) {
  return <Button title="Come back" onPress={navigation.goBack} />
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  screen: { height: 60 },
})
