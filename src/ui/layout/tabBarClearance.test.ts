/*
 * Runs `clearTabBar` through a table of cases, each with its options and the whole result
 * expected. The platform and the measures are passed in as arguments, so both branches run without
 * mocking anything.
 */
import { expect, it } from 'vitest'
import { clearTabBar, type ScrollOptions, type ScrollStyles } from './tabBarClearance'

/**
 * The bar's height includes the safe area, which iOS adds by itself, so the inset expected is 79 -
 * 34 = 45. An inverted list gets the full 79.
 */
const phone = { isIOS: true, tabBarHeight: 79, bottomInset: 34 }
/**
 * The inset is not zero, so subtracting it here by mistake would show: the padding has to be 20 +
 * 49 = 69, not 59.
 */
const browser = { isIOS: false, tabBarHeight: 49, bottomInset: 10 }

interface Case {
  name: string
  surroundings: typeof phone
  options: ScrollOptions
  expected: ScrollStyles
}

it.each<Case>([
  {
    name: 'iOS moves the insets and leaves the style alone',
    surroundings: phone,
    options: { contentContainerStyle: { padding: 5 }, contentInsets: { top: 3 } },
    expected: { contentContainerStyle: { padding: 5 }, contentInsets: { top: 3, bottom: 45 } },
  },
  {
    name: 'iOS without the tab bar',
    surroundings: phone,
    options: { disableBottomTabHeight: true },
    expected: { contentInsets: { bottom: 0 } },
  },
  {
    name: 'iOS, inverted',
    surroundings: phone,
    options: { inverted: true },
    expected: { contentInsets: { top: 79 } },
  },
  {
    name: 'elsewhere the padding grows',
    surroundings: browser,
    options: { contentContainerStyle: [{ paddingBottom: 20 }, { margin: 1 }] },
    expected: {
      contentContainerStyle: { paddingBottom: 69, margin: 1 },
      scrollIndicatorInsets: { bottom: 49 },
    },
  },
  {
    name: 'elsewhere the padding clears the tab bar even when its indicator does not',
    surroundings: browser,
    options: { disableBottomTabHeight: true },
    expected: {
      contentContainerStyle: { paddingBottom: 49 },
      scrollIndicatorInsets: { bottom: 0 },
    },
  },
  {
    name: 'elsewhere, inverted',
    surroundings: browser,
    options: { inverted: true, contentContainerStyle: { paddingBottom: 20 } },
    expected: {
      contentContainerStyle: { paddingBottom: 20, paddingTop: 69 },
      scrollIndicatorInsets: { top: 49 },
    },
  },
  {
    name: 'a padding in percent stays',
    surroundings: browser,
    options: { contentContainerStyle: { paddingBottom: '10%' } },
    expected: {
      contentContainerStyle: { paddingBottom: '10%' },
      scrollIndicatorInsets: { bottom: 49 },
    },
  },
])('$name', ({ surroundings, options, expected }) => {
  // `toEqual` passes over keys that are `undefined`. The cases rely on this, as `clearTabBar` also
  // returns the styles it was not given.
  expect(clearTabBar(options, surroundings)).toEqual(expected)
})
