/*
 * Shows the scrolling headers on pages of their own, each inside a phone-sized navigator. The
 * screens record drives it all: Content walks through its entries, wraps each in a Specimen and
 * hands the function to Phone as the component of a single route. The pages share a generated
 * picture and a list of twenty days, long enough to scroll.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { BlurScrollView } from '../headers/BlurScrollView'
import { FlatListAnimatedHeader } from '../headers/FlatListAnimatedHeader'
import { PublicWorkoutInfoHeader } from '../headers/PublicWorkoutInfoHeader'
import { ScrollViewAnimatedHeader } from '../headers/ScrollViewAnimatedHeader'
import { Spacing } from '../layout/spacing'
import { Text } from '../text/Text'
import { useTheme } from '../theme/ThemeContext'
import { type GallerySection, Specimen } from './section'

/**
 * The markup has to be encoded because it contains "#", in the colours and in url(#a). In a data
 * address a bare "#" would begin the fragment and cut the picture off there; encoded, it becomes
 * %23.
 */
const picture = `data:image/svg+xml,${encodeURIComponent(
  `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="600"><defs><linearGradient id="a" x2="1" y2="1"><stop stop-color="#304ffe"/><stop offset="1" stop-color="#ff6d00"/></linearGradient></defs><rect width="600" height="600" fill="url(#a)"/><circle cx="300" cy="230" r="120" fill="#fff" opacity=".4"/></svg>`,
)}`

/**
 * The index starts at 0, so the entries run from "Day 1" to "Day 20". Being distinct, they can
 * also be the keys on the Profile page.
 */
const days = Array.from({ length: 20 }, (_, index) => `Day ${index + 1}`)

const Row = ({ text }: { text: string }) => <Text style={styles.row}>{text}</Text>

function Info() {
  return (
    <View style={styles.info}>
      <PublicWorkoutInfoHeader
        name="Push, pull, legs"
        numberOfWeeks={8}
        advancementLevel={['BEGINNER', 'INTERMEDIATE']}
        workoutGoal={['MORE_MUSCLES', 'BUILDING_STRENGTH', 'IMPROVE_PHYSICAL_FITNESS']}
        workoutType="BODYBUILDING"
        isNew
      />
    </View>
  )
}

/**
 * Each key is used as specimen name, React key and route name, and so as the default header title.
 * The functions live at module level because the navigator needs the same component on each
 * render; a new function would remount the page and lose its scroll position.
 */
const screens = {
  Routine: () => (
    <FlatListAnimatedHeader
      headerImage={picture}
      childrenShift={-150}
      headerTitle="Push, pull, legs"
      headerComponent={<Info />}
      data={days}
      renderItem={({ item }) => <Row text={item} />}
    />
  ),
  Profile: () => (
    <ScrollViewAnimatedHeader headerImage={picture} childrenShift={-200} disableHeader>
      {days.map((day) => (
        <Row key={day} text={day} />
      ))}
    </ScrollViewAnimatedHeader>
  ),
  // The counterpart to the two long pages: a single row, to see the header over content shorter
  // than the screen.
  Summary: () => (
    <BlurScrollView title="Well done" showBackdrop rightHeader={() => <Text>Share</Text>}>
      <Row text="This fits and doesn't scroll." />
    </BlurScrollView>
  ),
}

const Stack = createNativeStackNavigator()

/** A navigator of its own, as tall as a small phone. */
function Phone({ name, screen }: { name: string; screen: () => ReactNode }) {
  // The document title is switched off below, as otherwise each of the three containers would set
  // the browser tab's title to its own route.
  const { NavigationTheme } = useTheme()
  return (
    <View style={styles.phone}>
      <NavigationContainer theme={NavigationTheme} documentTitle={{ enabled: false }}>
        <Stack.Navigator>
          <Stack.Screen name={name} component={screen} />
        </Stack.Navigator>
      </NavigationContainer>
    </View>
  )
}

export const headersSection: GallerySection = {
  title: 'Headers',
  Content: () =>
    Object.entries(screens).map(([name, screen]) => (
      <Specimen key={name} name={name}>
        <Phone name={name} screen={screen} />
      </Specimen>
    )),
}

/**
 * The phone's fixed height gives the pages something to scroll within, since the gallery around
 * them scrolls too. Hidden overflow keeps large header pictures inside the frame.
 */
const styles = StyleSheet.create({
  phone: { height: 640, overflow: 'hidden' },
  info: { paddingHorizontal: Spacing.Horizontal },
  row: { padding: Spacing.Horizontal },
})
