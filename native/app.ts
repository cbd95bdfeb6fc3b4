// The app in somebody's hand: started from its real entry, looked at and pressed.
import { formatWithOptions } from 'node:util'
import { afterAll, afterEach, expect, jest } from '@jest/globals'
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react-native'
import { createElement } from 'react'
import { AppRegistry, Linking, StyleSheet } from 'react-native'
import type { TestInstance } from 'test-renderer'
import { lastWindow } from '#/app/navigation/lastWindow'
import { i18n } from '#/localization/i18n'
import type { TextKey } from '#/localization/translate'
import {
  MasterNavigator,
  MessagesDetailsNavigator,
  PupilDetailsNavigator,
  SettingsDetailsNavigator,
} from '#/navigation/navigator'
import { app } from '#/platform/app'
import { crash } from '#/platform/crash'
import { isIOS, ScreenHeight, ScreenWidth } from '#/platform/flags'
import { setWhatsNewShown } from '#/state/whatsNew/whatsNew'
import { opened } from './device/links'
import { answersArrived, closeSockets } from './device/network'
import { holder } from './device/signInPage'

// Answers and timers change the screen at any time, as they do on a phone.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false })

const harmless = [
  // Screens get callbacks on purpose, and are not restored with them.
  'Non-serializable values were found in the navigation state',
  // Both come from within the list that is reordered by dragging (react-native-reorderable-list 0.18).
  'Dependencies should only be used on the web',
  'measure() cannot be used with Jest',
]

const complaints: string[] = []
const complain = (...values: unknown[]) =>
  void complaints.push(formatWithOptions({ depth: 0, maxStringLength: 600 }, ...values))
console.error = complain
console.warn = (...values) => {
  if (!harmless.some((text) => String(values[0]).includes(text))) complain(...values)
}

const registered = jest.spyOn(AppRegistry, 'registerComponent')

/** Starts the app, by a link if there is an address. It remembers what it knew before. */
export async function launch(address?: string) {
  const isFirst = registered.mock.calls.length === 0
  if (isFirst) {
    // What the app catches and reports is a fault too.
    crash.capture = complain
    setWhatsNewShown()
    await import('../index')
  }
  lastWindow.forget()
  opened.link = address ? `trenvo:/${address}` : null
  // On iOS React Native knows the link of the first window alone (React Native 0.88).
  if (isFirst || !isIOS) jest.mocked(Linking.getInitialURL).mockResolvedValue(opened.link)
  await draw()
}

/** As after a change to Arabic. The system still knows what had started the app. */
export async function restart() {
  app.restart()
  await cleanup()
  lastWindow.forget()
  await draw()
}

/** As after the system has taken the window from the app while it waited. */
export async function returnToApp() {
  await cleanup()
  await draw()
}

async function draw() {
  const [, getRoot] = registered.mock.lastCall!
  await render(createElement(getRoot()))
  await settle()
}

export async function signIn(email: string) {
  holder.email = email
  await tap(screen.getByTestId('google-auth-button'))
}

const STEP = 100
/** So many steps without a request end the wait. Longer pauses are clocks and carousels. */
const QUIET_STEPS = 6

/** Lets answers arrive, views get their sizes and time pass, until nothing more is asked for. */
async function settle() {
  for (let quiet = 0; quiet < QUIET_STEPS; quiet++) {
    if (await act(answersArrived)) quiet = 0
    await act(layOut)
    await act(() => jest.advanceTimersByTime(STEP))
  }
  complainOfMissingTexts()
  complainOfUnheardLabels()
  complainOfLeftOutViews()
  if (isIOS) {
    complainOfBuriedControls()
    complainOfCoveredSearches()
    complainOfLeavingHeaders()
    complainOfCoveredTitles()
    complainOfJumpingLists()
    complainOfCrowdedMenus()
  }
}

const measured = new WeakSet<TestInstance>()

/** Charts and lists draw nothing before they know their size. A view without one fills the screen. */
function layOut() {
  for (const view of screen.container.queryAll(({ props }) => props.onLayout)) {
    if (measured.has(view)) continue
    measured.add(view)
    const { width, height, flex } = StyleSheet.flatten(view.props.style) ?? {}
    const isTall = flex || view.type === 'RCTScrollView'
    const layout = {
      x: 0,
      y: 0,
      width: typeof width === 'number' ? width : ScreenWidth,
      height: typeof height === 'number' ? height : isTall ? ScreenHeight : 50,
    }
    view.props.onLayout({ nativeEvent: { layout }, persist() {} })
    // The rows of a list that runs from the right are placed by the length of the whole.
    view.props.onContentSizeChange?.(layout.width, layout.height)
  }
}

/** Does what a button would do. */
export async function perform(action: () => unknown) {
  await act(action)
  await settle()
}

export async function tap(view: TestInstance) {
  if (!isOnDisabledSurface(view)) await fireEvent.press(view)
  await settle()
}

/** In a test the gestures' surface is pressed even while it is disabled (gesture-handler 3.3). */
function isOnDisabledSurface({ type, props, parent }: TestInstance): boolean {
  if (type === 'RNGestureHandlerButton') return props.enabled === false
  return parent !== null && isOnDisabledSurface(parent)
}

/** Presses the foremost thing with that text or label. */
export function press(key: TextKey) {
  const name = i18n.t(key)
  return tap(screen.queryAllByLabelText(name).at(-1) ?? screen.getAllByText(name).at(-1)!)
}

/** One on a phone; a tablet has another in its detail pane. */
export const screensInFront = () =>
  [
    MasterNavigator,
    MessagesDetailsNavigator,
    PupilDetailsNavigator,
    SettingsDetailsNavigator,
  ].flatMap(({ container }) => container?.getCurrentRoute()?.name ?? [])

/** Titles and labels are texts too, which only the system draws. */
function complainOfMissingTexts() {
  for (const { props, children } of screen.container.queryAll(() => true)) {
    for (const value of [...Object.values(props), ...children]) {
      if (typeof value === 'string' && value.includes('[missing "')) complain(value)
    }
  }
}

/**
 * React Native's own components hand on `aria-label` to the system (React Native 0.88); those of
 * packages don't.
 */
function complainOfUnheardLabels() {
  for (const { type, props } of screen.container.queryAll(({ props }) => props['aria-label'])) {
    if (type.startsWith('RN') && !props.accessibilityLabel) {
      complain(`A screen reader gets no name from ${type}: ${props['aria-label']}`)
    }
  }
}

/** A view that draws nothing is left out, also for screen readers (React Native 0.88). */
function complainOfLeftOutViews() {
  for (const view of screen.container.queryAll(({ type }) => type === 'View')) {
    const { props } = view
    const isSaid =
      props.onAccessibilityEscape ?? props['aria-live'] ?? props.accessibilityLiveRegion
    const isKept = props.collapsable === false || props.accessible || props.testID
    const { opacity, transform, backgroundColor, overflow } = StyleSheet.flatten(props.style) ?? {}
    if (isSaid && !(isKept || opacity || transform || backgroundColor || overflow)) {
      complain(`There is no ${nameOf(view)} on the phone`)
    }
  }
}

/** VoiceOver reads an element as a whole: whatever could be pressed within it is out of reach. */
function complainOfBuriedControls() {
  for (const outer of screen.container.queryAll(isElement)) {
    // A slider's element moves the system's slider within it.
    if (outer.props.role === 'slider') continue
    for (const inner of outer.queryAll(isControl)) {
      complain(`VoiceOver can't reach ${nameOf(inner)} within ${nameOf(outer)}`)
    }
  }
}

/** Since iOS 26 a search goes to the foot of an iPhone's screen, behind the app's own tab bar. */
function complainOfCoveredSearches() {
  for (const { props } of screen.container.queryAll(({ type }) => type === 'RNSSearchBar')) {
    if (props.placement !== 'stacked')
      complain(`The tab bar covers the search "${props.placeholder}"`)
  }
}

/** Since iOS 27 a header that content shows through goes with its buttons when a list scrolls. */
function complainOfLeavingHeaders() {
  const headers = screen.container.queryAll(({ type }) => type === 'RNSScreenStackHeaderConfig')
  for (const { props } of headers) {
    if (!props.hidden && props.translucent && props.minimizationBehavior !== 'never') {
      complain(`The header "${props.title}" leaves with what scrolls`)
    }
  }
}

/** Since iOS 26 a large title lies beneath the colour of its header. */
function complainOfCoveredTitles() {
  const headers = screen.container.queryAll(({ type }) => type === 'RNSScreenStackHeaderConfig')
  for (const { props } of headers) {
    if (props.largeTitle && props.largeTitleBackgroundColor !== 'transparent') {
      complain(`The header's colour covers the large title "${props.title}"`)
    }
  }
}

/** Since iOS 26 what stands below an opaque header moves as that shrinks, and the list in it once more. */
function complainOfJumpingLists() {
  const headers = screen.container.queryAll(({ type }) => type === 'RNSScreenStackHeaderConfig')
  for (const header of headers) {
    const { title, hidden, translucent, largeTitle } = header.props
    const shrinks =
      largeTitle || header.queryAll(({ props }) => props.hideWhenScrolling === true).length > 0
    if (shrinks && !hidden && !translucent) complain(`What is below "${title}" jumps on scrolling`)
  }
}

/**
 * On iOS only the first view in a menu gets a place (@expo/ui 58). Others would lie over it and take its
 * presses. That place is the menu's own: the view's margins and offsets count for nothing.
 */
function complainOfCrowdedMenus() {
  for (const menu of screen.container.queryAll(({ props }) => props.expoInternalSizeFromChildren)) {
    const [first, ...others] = menu.queryAll(({ parent }) => parent === menu)
    if (!first) continue
    if (others.length > 0) complain(`A menu holds more than ${nameOf(first)}`)
    const own = placeOf(hostOf(menu))
    for (const [side, distance] of Object.entries(placeOf(first))) {
      if (distance && own[side] !== distance) complain(`A menu drops "${side}" of ${nameOf(first)}`)
    }
  }
}

const hostOf = (view: TestInstance): TestInstance =>
  view.props.layoutDirection ? view : hostOf(view.parent!)

const placeOf = ({ props }: TestInstance): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(StyleSheet.flatten(props.style) ?? {}).filter(([name]) =>
      /^(margin|start|end|left|right|top|bottom)/.test(name),
    ),
  )

const isElement = ({ type, props }: TestInstance) =>
  props.accessible ?? type === 'RNGestureHandlerButton'

const isControl = (view: TestInstance) =>
  /TextInput|Slider/.test(view.type) || (isElement(view) && /button|switch/.test(view.props.role))

const nameOf = ({ type, props }: TestInstance) =>
  `${type} ${props.role} "${props['aria-label'] ?? props.accessibilityLabel ?? props.testID}"`

/** Gives what the app has complained of so far, which then no longer fails the test. */
export const takeComplaints = () => [...new Set(complaints.splice(0))]

/** Fails if anything has gone wrong since the start. The crash screen always comes with a report. */
export async function close() {
  await cleanup()
  await answersArrived()
  expect(takeComplaints()).toEqual([])
}

afterEach(close)
afterAll(async () => {
  closeSockets()
  await answersArrived()
})
