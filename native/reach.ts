// A press in a test goes past everything that would keep a finger from the button.
import { screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import type { TestInstance } from 'test-renderer'

/** The buttons in sight that another view covers, or that iOS takes for invisible. */
export const unreachableButtons = () =>
  screen.container
    .queryAll(({ props }) => props.role === 'button')
    .filter((button) => {
      const path = [...withParents(button)]
      return !path.some(letsTouchesThrough) && path.some((view) => isFaint(view) || isCovered(view))
    })
    .map((button) => button.props.accessibilityLabel ?? textIn(button))

function* withParents(view: TestInstance) {
  for (let next: TestInstance | null = view; next; next = next.parent) yield next
}

const styleOf = ({ props }: TestInstance) => StyleSheet.flatten(props.style) ?? {}

const letsTouchesThrough = (view: TestInstance) =>
  (view.props.pointerEvents ?? styleOf(view).pointerEvents) === 'none'

/** 0 is where an animation begins. */
function isFaint(view: TestInstance) {
  const { opacity } = styleOf(view)
  return typeof opacity === 'number' && opacity > 0 && Math.fround(opacity) < 0.01
}

function isCovered(view: TestInstance) {
  const siblings = view.parent?.children ?? []
  return siblings
    .slice(siblings.indexOf(view) + 1)
    .some((later) => typeof later !== 'string' && isCover(later))
}

/** The next screen lies over the last one on purpose. */
function isCover(view: TestInstance) {
  const { position, top, right, bottom, left } = styleOf(view)
  return (
    !view.type.includes('Screen') &&
    position === 'absolute' &&
    [top, right, bottom, left].every((edge) => edge === 0) &&
    !(view.props.pointerEvents ?? styleOf(view).pointerEvents)
  )
}

const textIn = (view: TestInstance): string =>
  view.children.map((child) => (typeof child === 'string' ? child : textIn(child))).join('')

/**
 * What a first press misses while the keyboard is up for a text field of the screen. Each scroll area
 * around it takes that press for closing the keyboard, unless it is told otherwise.
 */
export const behindKeyboard = () =>
  screen.container
    .queryAll(({ type }) => type === 'TextInput')
    .flatMap((field) => screenAround(field).queryAll(takesFirstPress))
    .flatMap((area) => area.queryAll(({ props }) => PRESSED.test(props.role)))
    .map((control) => control.props.accessibilityLabel ?? textIn(control))

const PRESSED = /button|tab$|checkbox|radio$|link/

const screenAround = (view: TestInstance) =>
  [...withParents(view)].find(({ type }) => /^RNS(Modal)?Screen$/.test(type)) ?? screen.container

const takesFirstPress = ({ type, props }: TestInstance) =>
  type === 'RCTScrollView' && !props.keyboardShouldPersistTaps
