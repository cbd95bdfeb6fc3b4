/*
 * Runs the reusable screens inside a small navigator of their own and shows a paged view below it.
 * `Start` is the first route: each of its rows navigates to a screen with sample params, among
 * them a callback. The callbacks write what the screen reports into `answer`, which `Start` shows
 * in its footer, still mounted beneath the opened screen.
 */
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native'
import {
  createNativeStackNavigator,
  type NativeStackScreenProps,
} from '@react-navigation/native-stack'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '../buttons/Button'
import { Row } from '../components/rows/Row'
import CheckboxListScreen from '../components/screens/CheckboxListScreen'
import GenericListScreen from '../components/screens/GenericListScreen'
import InputsScreen from '../components/screens/InputsScreen'
import NotesScreen from '../components/screens/NotesScreen'
import { PagedView } from '../components/screens/PagedView'
import type * as Params from '../components/screens/params'
import ReorderListScreen from '../components/screens/ReorderListScreen'
import { Text } from '../text/Text'
import { useTheme } from '../theme/ThemeContext'
import { type GallerySection, Specimen } from './section'

/**
 * Maps each route name to its params, so `navigate` calls are checked against the screen they
 * open. `undefined` marks a route that takes none.
 */
type Routes = {
  Start: undefined
  GenericList: Params.GenericListParams
  CheckboxList: Params.CheckboxListParams
  ReorderList: Params.ReorderListParams
  Inputs: Params.InputsParams
  Notes: Params.NotesParams
}

const Stack = createNativeStackNavigator<Routes>()
const names = ['Push', 'Pull', 'Legs']
/**
 * The key equals the title, which is why the selections below can be given as plain names such as
 * "Pull".
 */
const options = names.map((title) => ({ key: title, title }))

function Start({ navigation: { navigate } }: NativeStackScreenProps<Routes, 'Start'>) {
  const [answer, setAnswer] = useState('')
  // A ref rather than state: the count must outlast renders but is not shown, so changing it need
  // not cause one.
  const attempts = useRef(0)
  // Accepts any value and turns it into text. An array is joined with commas, so ['Push', 'Legs']
  // shows as "Push,Legs".
  const tell = (value: unknown) => setAnswer(String(value))

  // Waits 300 ms, then fails on every other call, so both outcomes of a save can be seen. The
  // counter rises even when the call throws: count 0 fails, 1 stores the text, 2 fails again.
  async function saveAtSecondAttempt(text?: string) {
    await new Promise((resolve) => setTimeout(resolve, 300))
    if (attempts.current++ % 2 === 0) throw new Error('The first attempt fails')
    tell(text)
  }

  // The keys serve as row titles and React keys, and `Object.entries` keeps the order in which
  // they are written here.
  const openers = {
    'Any list': () =>
      navigate('GenericList', {
        title: 'Days',
        items: names,
        renderItem: ({ item }) => <Row.Button title={String(item)} />,
      }),
    'One choice': () =>
      navigate('CheckboxList', { title: 'Day', options, selected: 'Pull', onSelect: tell }),
    'Several choices': () =>
      navigate('CheckboxList', {
        title: 'Days',
        options,
        selected: ['Pull'],
        multiple: true,
        onSubmit: tell,
      }),
    Order: () =>
      navigate('ReorderList', {
        items: names.map((name, index) => ({ name, index })),
        // Each item carries its starting index, but only the names are reported, in their new
        // order.
        onSave: (items) => tell(items.map(({ name }) => name)),
      }),
    Names: () =>
      navigate('Inputs', {
        title: 'Name',
        inputs: { en: { value: 'Legs' }, de: {} },
        // Gathers all the arguments of the callback into one array, so the answer shows each of
        // them.
        onChangeInput: (...change) => tell(change),
      }),
    Note: () => navigate('Notes', { notes: 'Knee', onSubmit: saveAtSecondAttempt }),
  }

  return (
    <Row.Group footerTitle={`Answer: ${answer}`}>
      {Object.entries(openers).map(([title, open]) => (
        <Row.Button key={title} title={title} onPress={open} />
      ))}
    </Row.Group>
  )
}

/**
 * The parent owns the page index: "Next" on page 0 moves it to 1, and closing sets it back to 0.
 * Only the first page has footer content, and the last one, page 2, disables its footer.
 */
function Pages() {
  const [index, setIndex] = useState(0)
  return (
    <PagedView index={index} navigationOptions={{ onClose: () => setIndex(0) }}>
      {names.map((name, page) => (
        <PagedView.Page key={name} disableFooter={page === 2}>
          <PagedView.Content>
            <Text variant="title1">{name}</Text>
          </PagedView.Content>
          {page === 0 && (
            <PagedView.Footer>
              <Button title="Next" onPress={() => setIndex(index + 1)} />
            </PagedView.Footer>
          )}
        </PagedView.Page>
      ))}
    </PagedView>
  )
}

/**
 * `NavigationIndependentTree` lets this container sit inside another one, which React Navigation
 * otherwise rejects. The document title is switched off so that moving between the samples does
 * not rename the browser tab on the web.
 */
function Content() {
  const { NavigationTheme } = useTheme()
  return (
    <>
      <Specimen name="generic screens">
        <View style={styles.phone}>
          <NavigationIndependentTree>
            <NavigationContainer theme={NavigationTheme} documentTitle={{ enabled: false }}>
              <Stack.Navigator>
                <Stack.Screen name="Start" component={Start} />
                <Stack.Screen name="GenericList" component={GenericListScreen} />
                <Stack.Screen name="CheckboxList" component={CheckboxListScreen} />
                <Stack.Screen name="ReorderList" component={ReorderListScreen} />
                <Stack.Screen name="Inputs" component={InputsScreen} />
                <Stack.Screen name="Notes" component={NotesScreen} />
              </Stack.Navigator>
            </NavigationContainer>
          </NavigationIndependentTree>
        </View>
      </Specimen>
      <Specimen name="paged view">
        <View style={styles.pages}>
          <Pages />
        </View>
      </Specimen>
    </>
  )
}

export const screensSection: GallerySection = { title: 'Screens', Content }

const styles = StyleSheet.create({
  phone: { height: 440, overflow: 'hidden' },
  pages: { height: 200 },
})
