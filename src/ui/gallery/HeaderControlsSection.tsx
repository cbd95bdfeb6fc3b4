/*
 * Shows header buttons where they are used, inside real navigation headers. Each Bar mounts a
 * small navigator of its own with one empty screen and passes its controls in through the screen's
 * options. Steps and the section headers need no navigator and are drawn straight into their
 * specimens.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { icons } from '../icons/icons'
import { Header } from '../navHeaders/Header'
import { SectionHeader } from '../navHeaders/SectionHeader'
import { Text } from '../text/Text'
import { useTheme } from '../theme/ThemeContext'
import { type GallerySection, Specimen } from './section'

const noop = () => {}

export const headerControlsSection: GallerySection = {
  title: 'Header controls',
  // The first three bars pair a left control with a Save button in its preferred, disabled and
  // loading state. The icon bar gives no start, which leaves the left side to the navigator.
  Content: () => (
    <>
      <Bar name="save and close" start={<Header.Close onPress={noop} />}>
        <Header.Button title="Save" isPreferred />
      </Bar>
      <Bar name="disabled" start={<Header.Close onPress={noop} disabled />}>
        <Header.Button title="Save" disabled />
      </Bar>
      <Bar name="loading" start={<Header.Button title="Discard" direction="left" />}>
        <Header.Button title="Save" loading />
      </Bar>
      <Bar name="icons">
        <Header.AddIcon />
        <Header.Icon {...icons.calendarOutline} aria-label="Calendar" />
        <Header.Options />
      </Bar>
      <Specimen name="steps">
        <Steps />
      </Specimen>
      <Specimen name="section headers">
        <SectionHeader title="Routines" rightButton={{ onPress: noop }} />
        <SectionHeader
          title="Workout plans"
          rightButton={{ title: 'New plan', icon: icons.plus, onPress: noop }}
        />
        <SectionHeader title="Folder" actions={[{ title: 'Rename', systemIcon: 'pencil' }]} />
        <SectionHeader title="A very long name that somebody has given to a folder" hideDivider />
      </Specimen>
    </>
  ),
}

/**
 * One stack definition serves all four bars. That works because the state belongs to the
 * surrounding NavigationContainer, so each bar has its own. Creating the stack inside Bar would
 * make new component types on each render and remount the navigator.
 */
const Stack = createNativeStackNavigator()

/** The controls in a header of the navigation. */
function Bar({ name, start, children }: { name: string; start?: ReactNode; children: ReactNode }) {
  // Linking is switched off because several containers stand on the page together, and the page's
  // address belongs to the gallery, not to a screen called "Push day". That route name is also the
  // header's title, as no title option is set.
  const { NavigationTheme } = useTheme()
  return (
    <Specimen name={name}>
      <View style={styles.bar}>
        <NavigationContainer theme={NavigationTheme} linking={{ enabled: false, prefixes: [] }}>
          <Stack.Navigator>
            <Stack.Screen
              name="Push day"
              component={Nothing}
              options={{
                headerLeft: start ? () => start : undefined,
                // The options take functions that return elements, so the ready-made children are
                // wrapped in one. The row style sets several icons side by side.
                headerRight: () => <View style={styles.row}>{children}</View>,
              }}
            />
          </Stack.Navigator>
        </NavigationContainer>
      </View>
    </Specimen>
  )
}

/**
 * Defined once outside Bar so that its identity is stable; a component written inline would count
 * as a new screen component on each render.
 */
const Nothing = () => null

function Steps() {
  // Stays between 1 and 3, because the button that would leave the range is disabled at each end.
  // Up leads to the earlier day: from day 2, up gives 1 and down gives 3, and both buttons are
  // enabled.
  const [day, setDay] = useState(1)
  return (
    <View style={[styles.row, styles.steps]}>
      <Text>Day {day} of 3</Text>
      <Header.UpDown
        upDisabled={day === 1}
        downDisabled={day === 3}
        onUpPress={() => setDay(day - 1)}
        onDownPress={() => setDay(day + 1)}
      />
    </View>
  )
}

/**
 * The bar's height of 64 leaves room for little more than the header, since the screen below it is
 * empty.
 */
const styles = StyleSheet.create({
  bar: { height: 64 },
  row: { flexDirection: 'row', alignItems: 'center' },
  steps: { justifyContent: 'space-between' },
})
