/*
 * Runs the phone app against a real backend account and checks what reaches the screen, the native
 * views and the server. Many tests launch the whole app and steer it through Navigation, test ids
 * and hand-made native events, while others render a single component. The signed-in account
 * outlives a closed app, so a test that signs in as somebody else leaves that account to the ones
 * after it. Where iOS and Android differ, one expectation often holds both outcomes, chosen by
 * isAndroid. Changes to shared objects such as I18nManager or the stored theme are undone within
 * the test that makes them.
 */
import { beforeAll, expect, jest, test } from '@jest/globals'
import { getDefaultHeaderHeight } from '@react-navigation/elements'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { NavigationBar } from 'expo-navigation-bar'
import { createElement } from 'react'
import { DeviceEventEmitter, I18nManager, Pressable, ScrollView, StyleSheet } from 'react-native'
import { GestureHandlerRootView, State } from 'react-native-gesture-handler'
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils'
import type { TestInstance } from 'test-renderer'
import type { ExerciseDto } from '#/api'
import { UserUtils } from '#/auth/accountActions'
import { logout } from '#/auth/signOut'
import { useUserStore } from '#/auth/userStore'
import { i18n } from '#/localization/i18n'
import { Navigation } from '#/navigation/navigationService'
import { MasterNavigator } from '#/navigation/navigator'
import { device } from '#/platform/device'
import { isAndroid, ScreenHeight, ScreenWidth } from '#/platform/flags'
import { TouchMenu } from '#/platform/menu/TouchMenu'
import type { PopupProps } from '#/platform/menu/types'
import { notifications } from '#/platform/notifications'
import { systemKeyboard } from '#/platform/systemKeyboard'
import { Toast } from '#/services/feedback/toast'
import { globalMMKV, MMKVKeys } from '#/services/storage/settings'
import { Alert, ThemeContextProvider } from '#/ui'
import { Touchable } from '#/ui/buttons/Touchable'
import { PanPinchView } from '#/ui/components/gestures/PanPinchView'
import { Slider } from '#/ui/components/pickers/Slider'
import { Wheel } from '#/ui/components/pickers/Wheel'
import { TooltipProvider } from '#/ui/components/tooltip/TooltipProvider'
import { WorkoutActions } from '#/workout/actions'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { testWorkout } from '#/workout/history/testWorkout'
import { testBlocks, testPlanRow } from '#/workout/plans/testPlan'
import { useRoutineStore } from '#/workout/routines/routineStore'
import { testRoutine, testRoutineRow } from '#/workout/routines/testRoutine'
import { type Account, signUp } from '../e2e/accounts'
import {
  close,
  launch,
  perform,
  press,
  restart,
  returnToApp,
  screensInFront,
  signIn,
  takeComplaints,
  tap,
} from './app'
import { commands } from './device/commands'
import { samples } from './device/health'
import { tapped } from './device/links'

const tapOn = (id: string) => tap(screen.getByTestId(id))

/** The keys are gestures, which no press reaches. */
const tapKey = (key: string, place?: { absoluteX: number; absoluteY: number }) =>
  perform(() =>
    fireGestureHandler(getByGestureTestId(`workout-keyboard-${key}`), [
      { state: State.ACTIVE, ...place },
    ]),
  )

let me: Account

// Signs in once for the file and closes the app, so that a test can launch it already signed in.
beforeAll(async () => {
  me = await signUp()
  await launch()
  await signIn(me.email)
  await close()
})

test('a lifter logs a set and finds it at the backend', async () => {
  await launch()
  await tapOn('start-workout-button')
  await tapOn('start-new-workout-button')
  await tapOn('add-exercise-button')
  await tap(screen.getByRole('checkbox', { name: 'Barbell Bench Press' }))
  await tapOn('add-exercises')

  // Pressed twice at once, a cell far down is answered by the key that has come up there.
  const [pageX, pageY] = [100, 700]
  // The cell is pressed at (100, 700) and the key 9 is hit at (105, 700) straight after. That 9
  // has to be dropped, or the weight would come out as 962.5.
  await fireEvent.press(screen.getByTestId('weight-input-e0-s0'), { nativeEvent: { pageX, pageY } })
  await tapKey('9', { absoluteX: pageX + 5, absoluteY: pageY })
  // The first submit moves on from the weight, 62.5, to the repetitions, and the second one
  // finishes them with 8.
  for (const key of ['6', '2', '.', '5', 'submit', '8', 'submit']) await tapKey(key)
  await tapOn('finish-workout-button')
  await tapOn('submit-workout-button')

  expect(screensInFront()).toEqual(['WorkoutSummary'])
  // An array only matches one of the same length, so the account must have exactly this one
  // workout. An earlier test that logs a workout for it would break this.
  expect(await me.api.workouts.workoutGet()).toMatchObject([
    { workoutExercises: [{ sets: [{ weight: 62.5, reps: 8 }] }] },
  ])
})

test('editors follow another device until something is typed, and save that', async () => {
  // A new account, because the expectations at the end allow exactly one workout and one routine.
  const { api, email, id: userId } = await signUp()
  const [{ id }] = (await api.exercises.exerciseGet()) as [ExerciseDto]
  const exercises = [testRoutineRow(id, [{ weight: 100, maxReps: 5 }])]
  const routine = await api.routines.v2RoutinePost(testRoutine({ id: userId, exercises }))
  const workout = await api.workouts.v2WorkoutPost(testWorkout({ id: userId, records: [id] }))
  // Kept apart from the saved plan, because the same content is sent again below with only the id
  // and another name.
  const planned = {
    name: { en: 'Plan' },
    description: {},
    isFeatured: false,
    blocks: testBlocks([[1]], () => [testPlanRow(id, 1, { minReps: 5, maxReps: 8 })]),
    advancementLevels: [],
    workoutTypes: [],
    workoutGoals: [],
    userId,
  }
  const plan = await api.plans.workoutProgramPost(planned)
  await launch()
  await perform(logout)
  await signIn(email)

  const name = 'Newer'
  /** Over a slow network the newer copy arrives while an exercise is being chosen. */
  async function addTo(open: () => unknown, rename: () => unknown, arrive: () => unknown) {
    // The order matters: the editor opens with the old copy, and the rename is fetched only while
    // the list of exercises covers it. Nothing has been typed by then, so the editor should take
    // the new name over.
    await perform(open)
    await press('exercise.add_exercise')
    await rename()
    await perform(arrive)
    await tap(screen.getByRole('checkbox', { name: 'Barbell Bench Press' }))
    await tapOn('add-exercises')
    // The second exercise, e1, is the one just added, since e0 came with the saved copy. Typing 60
    // and 8 here is what makes the editor hold changes of its own.
    await tapOn('weight-input-e1-s0')
    for (const key of ['6', '0', 'submit', '8', 'submit']) await tapKey(key)
    await press('common.button.save')
  }
  await addTo(
    () => WorkoutActions.editWorkout(workout),
    () => api.workouts.v2WorkoutPut({ ...workout, name, updatedAt: Date.now() }),
    useWorkoutLogStore.getState().fetchAll,
  )
  await addTo(
    () => Navigation.navigate('EditRoutine', { routine }),
    () => api.routines.v2RoutinePut({ ...routine, name, updatedAt: Date.now() }),
    useRoutineStore.getState().fetchAll,
  )
  // Here the newer copy is at the backend before the editor opens, and the editor is handed the
  // old plan. It must still show the new name.
  await api.plans.workoutProgramPut({ ...planned, id: plan.id, name: { en: name } })
  await perform(() => WorkoutActions.editWorkoutProgram(plan))
  expect(screen.getByDisplayValue(name)).toBeDefined()
  await tapOn('draft-day')
  await tap(screen.getByLabelText(/Minimum/))
  // The minimum starts as 5: backspace empties it and 6 takes its place, while the maximum of 8 is
  // left alone.
  for (const key of ['backspace', '6', 'submit']) await tapKey(key)
  await perform(Navigation.goBack)
  await press('common.button.save')

  // The first exercise is the one from the saved copy and the second the one added with 60. Found
  // together with the new name, they prove that saving has not put the old copy back.
  const edited = [{ exerciseId: id }, { sets: [{ weight: 60 }] }]
  expect(await api.workouts.workoutGet()).toMatchObject([{ name, workoutExercises: edited }])
  expect(await api.routines.routineGet()).toMatchObject([{ name, exercises: edited }])
  const day = { exercises: [{ sets: [{ minReps: 6, maxReps: 8 }] }] }
  expect(await api.plans.workoutProgramIdGet(plan.id)).toMatchObject({
    name: { en: name },
    blocks: [{ weeks: [{ days: [day] }] }],
  })
})

test('what can be swiped is pressed without a finger too, as screen readers do it', async () => {
  const onPress = jest.fn()
  await render(createElement(Touchable, { yieldsToGestures: true, testID: 'row', onPress }))
  // Calls the native button's handlers directly, as a screen reader's press arrives with no
  // gesture before it. The row gets its size first, then the press goes in and is completed. The
  // one expected call shows that the two press events do not count twice.
  const { onLayout, onButtonPressIn, onButtonPress } = screen.getByTestId('row').props
  const corner = { nativeEvent: { x: 0, y: 0 } }
  await act(() => {
    onLayout({ nativeEvent: { layout: { width: 300, height: 44 } } })
    onButtonPressIn(corner)
    onButtonPress(corner)
  })
  expect(onPress).toHaveBeenCalledTimes(1)
})

test('what only opens the menu around it leaves the finger to that', async () => {
  await render(createElement(Touchable, { yieldsToGestures: true, testID: 'opener' }))
  // Without an onPress of its own the row must not even have the native handler, or it would keep
  // the press from the menu.
  expect(screen.getByTestId('opener').props).not.toHaveProperty('onButtonPress')
})

test('a muscle in a figure that can be zoomed keeps its press while the finger only stirs', async () => {
  const figure = createElement(PanPinchView, null, createElement(Pressable, { testID: 'muscle' }))
  await render(createElement(GestureHandlerRootView, null, figure))
  // The view around the muscle decides whether a moving finger is taken from it. The touch history
  // holds one finger that started at 0, and only its present x varies. If there is no such
  // handler, the answer counts as false.
  const { onMoveShouldSetResponder } = screen.getByTestId('muscle').parent!.props
  const takesOver = (currentPageX: number) =>
    onMoveShouldSetResponder?.({
      touchHistory: {
        touchBank: [
          { touchActive: true, startPageX: 0, startPageY: 0, currentPageX, currentPageY: 0 },
        ],
      },
    }) ?? false
  // A move of 1 leaves the press with the muscle. A move of 40 is taken over on iOS, but not
  // through this handler on Android.
  expect([1, 40].map(takesOver)).toEqual([false, !isAndroid])
})

/** Hands an event up from view to view, as React Native does, even out of a modal window. */
function bubble(handler: string, target: TestInstance, nativeEvent: object = {}) {
  let isStopped = false
  const stopPropagation = () => {
    isStopped = true
  }
  // Views without the handler are passed by. A handler that stops the event still finishes, and
  // the walk ends before the next parent.
  for (let view: TestInstance | null = target; view && !isStopped; view = view.parent) {
    view.props[handler]?.({ nativeEvent, target, currentTarget: view, stopPropagation })
  }
}

function OneEntry({ onClose }: PopupProps) {
  return createElement(Pressable, { testID: 'entry', onPress: onClose })
}

test("a button's menu on Android opens for screen readers, and closes by a press in it", async () => {
  const menu = { dropdownMenuMode: true, actions: [], onPress() {}, Popup: OneEntry }
  await render(createElement(TouchMenu, menu, createElement(Pressable, { testID: 'button' })))
  // Nothing is laid out in a test, so the node that the menu measures gets an answer put in by
  // hand: a spot of 44 by 44 in the corner. It answers at once, within the same act.
  const { stateNode } = screen.root!.unstable_fiber!.return!
  stateNode.measureInWindow = (answer: (...place: number[]) => void) => answer(0, 0, 44, 44)

  await act(() => bubble('onClick', screen.getByTestId('button')))
  const entry = screen.getByTestId('entry')
  // The click comes between the start and the end of the touch, so the entry closes the menu while
  // the touch is still on its way up. The menu has to cope with the end that follows.
  await act(() => {
    bubble('onTouchStart', entry, { touches: [entry] })
    bubble('onClick', entry)
    bubble('onTouchEnd', entry)
  })
  expect(screen.queryByTestId('entry')).toBeNull()
})

test("a menu on Android stays at its message when its window takes the keyboard's place", async () => {
  // Draws nothing and only records its props, so that the last anchor can be read from the mock.
  const Popup = jest.fn((_: PopupProps) => null)
  const menu = { dropdownMenuMode: true, actions: [], onPress() {}, Popup }
  await render(createElement(TouchMenu, menu, createElement(Pressable, { testID: 'message' })))
  const { stateNode } = screen.root!.unstable_fiber!.return!
  // One place for each time the menu measures: y is 300 when it opens and 600 after the keyboard
  // has gone. A third measurement would find the list empty.
  const places = [300, 600]
  stateNode.measureInWindow = (answer: (...place: number[]) => void) =>
    answer(0, places.shift()!, 200, 44)

  await act(() => bubble('onClick', screen.getByTestId('message')))
  // The menu has to measure again on this event, or its anchor would stay at 300.
  await act(() => DeviceEventEmitter.emit('keyboardDidHide', { endCoordinates: {} }))
  expect(Popup.mock.lastCall?.[0].anchor.y).toBe(600)
})

test('the link that has started the app does not open again after a restart', async () => {
  await launch('/classic/messages/new-message')
  expect(screensInFront()).toEqual(['NewMessage'])
  await restart()
  expect(screensInFront()).toEqual(['TrenvoScreen'])
})

test('a tapped notification leads to its screen once, not again with the next window', async () => {
  tapped.link = 'trenvo://classic/messages/new-message'
  await launch()
  expect(screensInFront()).toEqual(['NewMessage'])
  // The link is not cleared by the test, so the second launch shows that the first one has used it
  // up.
  await close()
  await launch()
  expect(screensInFront()).toEqual(['TrenvoScreen'])
})

test('the screens that were open are there again in the next window', async () => {
  await launch()
  await perform(() => Navigation.openInTab('MessagesTab', 'NewMessage'))
  await perform(() => Navigation.rootTabNavigate({ screen: 'LogsTab' }))
  await perform(() => Navigation.navigate('WorkoutSettings'))
  // Who has asked for an exercise would not hear of it.
  await perform(() => Navigation.navigate('ExerciseList', { onSelect() {} }))
  await returnToApp()
  expect(screensInFront()).toEqual(['WorkoutSettings'])
  // Going back twice checks more than the top screen: the logs lie below the settings, and the
  // messages tab, with its own open screen, comes before the logs.
  await perform(Navigation.goBack)
  expect(screensInFront()).toEqual(['TrainingHistory'])
  await perform(Navigation.goBack)
  expect(screensInFront()).toEqual(['NewMessage'])
})

test('a profile from a tapped notification opens above the exercises that are being chosen', async () => {
  const { user } = await signUp()
  await launch()
  await perform(() => Navigation.navigate('ExerciseList'))
  await perform(() => Navigation.navigate('PublicProfile', { userName: user.userName }))
  const { key, name } = MasterNavigator.container!.getCurrentRoute()!
  // The native screen carries the route's key as its screenId, which tells it from the other
  // screens that are still mounted.
  const [front] = screen.container.queryAll(({ props }) => props.screenId === key)
  expect([name, front?.props.stackPresentation]).toEqual(['PublicProfile', 'modal'])
})

test('a sheet comes up above the screens that iOS presents', async () => {
  await launch()
  await perform(() => Navigation.navigate('Changelog'))
  await perform(() => Navigation.navigate('NewTrainingBand'))
  await press('bands.choose_band_color')
  const overlays = screen.container.queryAll(({ type }) => type === 'RNSFullWindowOverlay')
  const sheet = screen.getByTestId('sheet-handle')
  // Looks for this very handle inside an overlay. On Android the sheet must be there as well,
  // since getByTestId throws otherwise, but in no overlay.
  expect(overlays.some((overlay) => overlay.queryAll((view) => view === sheet).length > 0)).toBe(
    !isAndroid,
  )
})

test('a toast leaves VoiceOver where it is, unless there is something to press in it', async () => {
  await launch()
  // Leaves out what is hidden from accessibility, so this asks whether a screen reader can find
  // the text, not whether it is drawn.
  const found = (text: string) =>
    screen.queryByText(text, { includeHiddenElements: false }) !== null
  await perform(() => Toast.success({ text: 'Saved', visibilityTime: 1000 }))
  expect(found('Saved')).toBe(isAndroid)
  await perform(() => Toast.info({ text: 'Stays until it is pressed', autoHide: false }))
  // Lets the 1000 milliseconds of the first toast pass, so that the second one, which does not
  // hide by itself, is the one to be found.
  await act(() => jest.advanceTimersByTime(1000))
  expect(found('Stays until it is pressed')).toBe(true)
  await tapOn('toastTouchableContainer')
})

test('VoiceOver turns a slider by its steps, no further than its ends', async () => {
  if (isAndroid) return
  const onValueChange = jest.fn()
  const steps = { minimumValue: 5, maximumValue: 100, step: 5, onValueChange }
  const turn = async (value: number, actionName: string) => {
    await render(createElement(Slider, { ...steps, value }), { wrapper: ThemeContextProvider })
    await fireEvent(screen.getByRole('slider'), 'accessibilityAction', {
      nativeEvent: { actionName },
    })
  }
  // Each turn starts from a value given anew: 50 + 5 gives 55 and 50 - 5 gives 45. From 100 a step
  // would lead to 105, past the maximum, so the third turn must not call onValueChange at all.
  await turn(50, 'increment')
  await turn(50, 'decrement')
  await turn(100, 'increment')
  expect(onValueChange.mock.calls).toEqual([[55], [45]])
})

test("an iPhone's slider runs in the app's direction, whatever the language of the system", async () => {
  if (isAndroid) return
  const system = jest.spyOn(device, 'locales')
  const isTurned = async (isRTL: boolean, languageCode: string) => {
    Object.assign(I18nManager, { isRTL })
    system.mockReturnValue([{ languageCode, countryCode: 'EG' }])
    await render(createElement(Slider, { value: 0 }), { wrapper: ThemeContextProvider })
    return screen.container.queryAll(({ type }) => type === 'RNCSlider')[0]?.props.inverted
  }
  // The slider is inverted exactly when the app's direction and that of the system's language
  // disagree. An app from right to left needs no turning under Arabic, but does under English. The
  // calls are awaited one by one because both directions are set on shared objects.
  expect([await isTurned(true, 'ar'), await isTurned(true, 'en')]).toEqual([false, true])
  // These come last, so I18nManager is left at false for the tests that follow.
  expect([await isTurned(false, 'ar'), await isTurned(false, 'en')]).toEqual([true, false])
  system.mockRestore()
})

test("a slider that Android's screen reader or a key has turned is done, a dragged one when it is let go", async () => {
  if (!isAndroid) return
  const onSlidingComplete = jest.fn()
  const props = { value: 50, maximumValue: 100, onSlidingComplete }
  await render(createElement(Slider, props), { wrapper: ThemeContextProvider })
  const [slider] = screen.container.queryAll(({ type }) => type === 'RNCSlider')
  const tell = (event: string, value: number) =>
    perform(() => slider?.props[event]({ nativeEvent: { value } }))
  // A change with no start before it comes from a key or a screen reader, so it is complete at
  // once with 55. After a start, 60 and 65 are only stations of the drag, and the end reports 65
  // alone.
  await tell('onChange', 55)
  await tell('onRNCSliderSlidingStart', 55)
  await tell('onChange', 60)
  await tell('onChange', 65)
  await tell('onRNCSliderSlidingComplete', 65)
  expect(onSlidingComplete.mock.calls).toEqual([[55], [65]])
})

test("a phone's screen reader picks a muscle by its name to find exercises for it", async () => {
  await launch()
  await perform(() => Navigation.navigate('ExerciseList'))
  await tapOn('filter-button')
  await press('visualization.header')
  const figure = screen.getByTestId(/^visualization-/)
  // The figure offers its muscles as accessibility actions, and the first of them is picked here
  // by its name.
  const [{ name, label }] = figure.props.accessibilityActions
  await perform(() => figure.props.onAccessibilityAction({ nativeEvent: { actionName: name } }))
  // Once picked, the muscle's label must belong to the figure itself, which is how a screen reader
  // hears the choice.
  expect(screen.getByLabelText(label).props.testID).toBe(figure.props.testID)
})

test("a phone's screen reader moves and deletes without a drag or a swipe", async () => {
  await launch()
  const unit = { workoutType: 'strength', onGenerate() {} } as const
  await perform(() => Navigation.navigate('UnitGenerator', unit))
  await press('exercise.add_exercise')
  // The list of checkboxes is read again for the second tap, since the first one has rendered the
  // screen anew.
  for (const index of [0, 1]) await tap(screen.getAllByRole('checkbox')[index]!)
  await tapOn('add-exercises')

  const titles = () => screen.getAllByTestId('exercise-list-element')
  const names = () => titles().map(({ props }) => props.accessibilityLabel)
  // Acts on whatever stands first at that moment, so the steps below depend on each other.
  const choose = (actionName: string) =>
    perform(() => titles()[0]!.props.onAccessibilityAction({ nativeEvent: { actionName } }))
  // Read before anything moves, because names() gives a new order each time. After the move down
  // the second exercise stands first, and that is the one the next action deletes.
  const [first, second] = names()
  await choose(`Move down: ${first}`)
  expect(names()).toEqual([second, first])
  await choose(`Delete: ${second}`)
  expect(names()).toEqual([first])
})

test("a photo from the phone's library reaches the backend", async () => {
  await launch()
  await perform(UserUtils.pickAndUploadProfilePicture)
  // Read from the store after the upload has settled. With no photo the value is undefined, which
  // fails the check too.
  expect(useUserStore.getState().user.profilePhoto?.uri).toContain('/images/')
})

test('a weight reaches the backend, and on an iPhone Apple Health', async () => {
  // An account of its own, because the backend must answer with exactly one measurement.
  const me = await signUp()
  await launch()
  await perform(logout)
  await signIn(me.email)
  await perform(() => Navigation.navigate('UpdateWeight'))
  // The comma has to be read as a decimal point, so that the backend gets 80.5.
  await fireEvent.changeText(screen.getByLabelText('Weight'), '80,5')
  await fireEvent.changeText(screen.getByLabelText('Body fat level'), '18')
  await press('common.button.save')
  expect(await me.api.weights.weightMeasurementGet()).toMatchObject([{ weight: 80.5, bodyfat: 18 }])
  // Apple Health gets pounds and a fraction: 80.5 kg times 2.2046 is about 177.47 lb, and 18
  // percent becomes 0.18. The list is compared as a whole, so a sample recorded by an earlier test
  // would show up here.
  expect(samples).toEqual(
    isAndroid
      ? []
      : [
          {
            kind: 'HKQuantityTypeIdentifierBodyMass',
            unit: 'lb',
            value: expect.closeTo(177.47, 2),
          },
          { kind: 'HKQuantityTypeIdentifierBodyFatPercentage', unit: '%', value: 0.18 },
        ],
  )
})

test("the search in an iPhone's header takes the keyboard as its screen comes in, and gives it up", async () => {
  await launch('/classic/messages/new-message')
  const { key } = MasterNavigator.container!.getCurrentRoute()!
  const [front] = screen.container.queryAll(({ props }) => props.screenId === key)
  // The native side tells when a screen has come in. No such event comes in a test, so it is sent
  // by hand.
  await perform(() => front?.props.onAppear())
  // Takes the commands out while reading them, so that the check for blur below cannot meet an
  // older one.
  expect(commands.splice(0).at(-1)).toBe(isAndroid ? undefined : 'focus')
  await perform(systemKeyboard.dismiss)
  expect(commands.at(-1)).toBe(isAndroid ? undefined : 'blur')
})

test('the first finds of a search stand below the header, whether an iPhone shows others through it or not', async () => {
  await launch()
  const size = { width: ScreenWidth, height: 2 * ScreenHeight }
  // The list is told that it has been scrolled down by 20, so that going back to the top is a real
  // move.
  const nativeEvent = { contentOffset: { x: 0, y: 20 }, contentSize: size, layoutMeasurement: size }
  // Screens opened earlier stay mounted with their own lists and fields, so the last match is the
  // one in front.
  const last = (matches: (view: TestInstance) => boolean) =>
    screen.container.queryAll(matches).at(-1)
  const search = async (route: 'TrainingHistory' | 'WorkoutPlanList') => {
    await perform(() => Navigation.navigate(route))
    const list = last(({ props }) => props.scrollToOverflowEnabled)
    await perform(() => list?.props.onScroll({ nativeEvent }))
    const field = last(({ type }) => type === 'RNSSearchBar')
    // Android's field is found by its role and takes plain text, while the iPhone's search bar is
    // a native view that reports its text in an event.
    if (isAndroid) await fireEvent.changeText(screen.getByRole('searchbox'), 'strength')
    else await perform(() => field?.props.onChangeText({ nativeEvent: { text: 'strength' } }))
  }
  // Taken from the prototype, so the mock hears every list. Hence only its last call is compared.
  const { scrollTo } = ScrollView.prototype

  await search('TrainingHistory')
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 0, y: 0, animated: false })
  await perform(() => Navigation.goBack())

  await search('WorkoutPlanList')
  // Where an iPhone's list runs on below the header, its top is at minus the header's height, as
  // an offset of 0 would leave the first finds covered.
  const y = isAndroid ? 0 : -getDefaultHeaderHeight(size, false, 0)
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 0, y, animated: false })

  // A modal screen that opens ends the search.
  commands.splice(0)
  await perform(() => Navigation.navigate('Feed'))
  await perform(() => Navigation.goBack())
  expect(commands).toEqual(isAndroid ? [] : ['setText'])
})

test("a page of the web that can't be had offers another try", async () => {
  await launch()
  await perform(() => Navigation.navigate('PrivacyPolicy'))
  const [page] = screen.container.queryAll(({ type }) => type === 'RNCWebView')
  // Has the methods of a real event besides its data, since the page's error handling may call
  // them.
  const failure = { nativeEvent: { code: -1009 }, persist() {}, isDefaultPrevented: () => false }
  await perform(() => page?.props.onLoadingError(failure))
  // The failed page is reported once, and that complaint is expected, so it is taken away here.
  expect(takeComplaints()).toHaveLength(1)
  await press('common.button.try_again')
  expect(screen.queryByText('Try again')).toBeNull()
})

test("an action of the app's icon opens its screen from the coach's view", async () => {
  const { email } = await signUp({ role: 'coach' })
  await launch()
  await perform(logout)
  await signIn(email)
  // The void keeps the promise from perform, which gets nothing to wait for.
  await perform(() => void Navigation.switchToCoach(true))
  expect(screensInFront()).toEqual(['PupilList'])
  // Stands for a press on the app's icon while the app is running in the coach's view. The
  // calculator must open although the pupils' list was in front.
  await perform(() => DeviceEventEmitter.emit('onQuickAction', { id: 'one_rep_max_calculator' }))
  expect(screensInFront()).toEqual(['OneRepMaxCalculator'])
})

test('on iPhones, only a swipe from the edge goes back: others belong to rows, messages and charts', async () => {
  await launch()
  await perform(() => Navigation.navigate('Feed'))
  const swipes = screen.container
    .queryAll(({ type }) => type === 'RNSScreenStack')
    .flatMap((stack) => stack.children)
    .map((child) => typeof child !== 'string' && child.props.fullScreenSwipeEnabled)
  // The native prop takes words, not booleans. A set with a single value means that all screens of
  // all stacks agree. A bare string among the children would add the boolean false and fail the
  // check.
  expect(new Set(swipes)).toEqual(new Set([isAndroid ? 'undefined' : 'false']))
})

test('a double tap on Android does not also press what the next screen has there', async () => {
  if (!isAndroid) return
  await launch()
  const [app] = screen.container.queryAll(({ props }) => props.onStartShouldSetResponderCapture)
  const nativeEvent = { pageX: 200, pageY: 400 }
  // A true answer means that the app takes the touch for itself, so that nothing below it is
  // pressed.
  const isTaken = () => app!.props.onStartShouldSetResponderCapture({ nativeEvent })
  // Two quick taps on one spot of the same screen both pass. The third, on the same spot but after
  // the screen has changed, is the one to be held back.
  const taken = [isTaken(), isTaken()]
  await act(() => Navigation.navigate('Feed'))
  taken.push(isTaken())
  // A row that can be swiped hears the finger all the same.
  const onPress = jest.fn()
  const row = { testID: 'row', yieldsToGestures: true, onPress }
  await render(createElement(Touchable, row), { wrapper: GestureHandlerRootView })
  // The row has its own gestures, which the capture above does not stop, so it has to ignore this
  // tap by itself. The same row answers the next one.
  await tapOn('row')
  expect(onPress).not.toHaveBeenCalled()
  expect([...taken, isTaken()]).toEqual([false, false, true, false])
  await tapOn('row')
  expect(onPress).toHaveBeenCalled()
})

test('a double tap leaves open what it has opened, and answers no question', async () => {
  const onPress = jest.fn()
  await launch()
  await perform(() => Navigation.navigate('NewTrainingBand'))
  await fireEvent.press(screen.getByText(i18n.t('bands.choose_band_color')))
  // Looked up again for each use, as it is null once the sheet has closed. The exclamation mark
  // only quiets the type checker.
  const backdrop = () => screen.queryByTestId('sheet-backdrop', { includeHiddenElements: true })!
  // This tap, right after the one that opened the sheet, must be ignored. If it closed the sheet,
  // the second would have no backdrop left to tap. That second one does close it.
  await tap(backdrop())
  await tap(backdrop())
  expect(backdrop()).toBeNull()

  if (!isAndroid) return
  await act(() => Alert.alert('Delete?', undefined, [{ text: 'Yes', onPress }]))
  // The first Yes comes too soon after the question to count as an answer, and only the second one
  // runs onPress.
  await tap(screen.getByText('Yes'))
  expect(onPress).not.toHaveBeenCalled()
  await tap(screen.getByText('Yes'))
  expect(onPress).toHaveBeenCalledTimes(1)
})

test("the clock and Android's buttons can be read on a dark palette in the light appearance", async () => {
  const setButtons = jest.spyOn(NavigationBar, 'setStyle')
  // Stored before the launch, because the app reads its palette as it starts. It is deleted right
  // after that, so that later launches get the usual one.
  globalMMKV.set(MMKVKeys.THEME.LIGHT, 'black')
  await launch()
  globalMMKV.delete(MMKVKeys.THEME.LIGHT)
  const styles = screen.container
    .queryAll(({ props }) => 'statusBarStyle' in props)
    .map(({ props }) => props.statusBarStyle)
  expect(new Set(styles)).toEqual(new Set(['light']))
  expect(setButtons.mock.calls).toEqual(isAndroid ? [['light']] : [])
})

test('in Arabic a phone counts slides from the last one, and the first stays the first', async () => {
  // Set before the launch so that the slides are built from right to left. Logging out then brings
  // them up.
  Object.assign(I18nManager, { isRTL: true })
  await launch()
  await perform(logout)
  const [slides] = screen.container.queryAll(({ props }) => props.pagingEnabled)
  // With four slides counted from the last, an offset of three widths is the first slide: 3 - 3 =
  // 0. Counted the usual way it would be the fourth.
  const contentOffset = { x: 3 * ScreenWidth, y: 0 }
  await perform(() => slides!.props.onScroll({ nativeEvent: { contentOffset } }))
  // Put back before the expectation, which may throw and would then leave later tests in the wrong
  // direction.
  Object.assign(I18nManager, { isRTL: false })
  const widths = screen.container
    .queryAll(({ props }) => props.jestAnimatedStyle)
    .map(({ props }) => props.jestAnimatedStyle.value.width)
  // Views with an animated style but no width are dropped. What is left is one bar for each slide,
  // and only the first is full.
  expect(widths.filter(Boolean)).toEqual(['100%', '0%', '0%', '0%'])
})

test('whoever presses on while a date still turns on Android gets the one that they see', async () => {
  if (!isAndroid) return
  const onChange = jest.fn()
  const items = [2000, 2001].map((value) => ({ value, label: `${value}` }))
  const wheel = createElement(Wheel<number>, { items, value: 2000, onChange, 'aria-label': 'Year' })
  const app = createElement(TooltipProvider, null, wheel)
  await render(createElement(ThemeContextProvider, null, app))
  const year = screen.getByLabelText('Year')
  // Scrolls on to the second item, 2001, but sends no event for the end of the scroll, so the
  // wheel is still turning.
  await act(() => year.props.onScroll({ nativeEvent: { contentOffset: { x: 0, y: 40 } } }))
  // The touch starts on the view around the wheel, not on the wheel itself. It must settle the
  // value at once, and report it just once.
  await act(() => bubble('onTouchStart', year.parent!))
  expect(onChange.mock.calls).toEqual([[2001]])
})

test('the end of a rest is told even if the phone is locked within the last second', async () => {
  // Puts both times into the same second. If the clock stands at 12.3 seconds, the rest ends at
  // 13.9 and now becomes 13.4. Cut to whole seconds both would be 13, and the end would no longer
  // seem to lie ahead.
  const at = Math.ceil(Date.now() / 1000) * 1000 + 900
  jest.setSystemTime(at - 500)
  expect(await notifications.schedule({ id: 'rest' }, { at })).toBe(true)
})

test("on Android the app ends above the keyboard, as the system doesn't see to it", async () => {
  const keyboard = 300
  await launch()
  // Read from the root view each time, and 0 when it has no padding.
  const room = () => StyleSheet.flatten(screen.root?.props.style).paddingBottom ?? 0
  const endCoordinates = { screenY: ScreenHeight - keyboard, height: keyboard }
  await perform(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates }))
  // On iOS the root keeps its full height. On Android it must give up exactly the keyboard's 300,
  // and get them back when it hides.
  expect(room()).toBe(isAndroid ? keyboard : 0)
  await perform(() => DeviceEventEmitter.emit('keyboardDidHide', { endCoordinates }))
  expect(room()).toBe(0)
})
