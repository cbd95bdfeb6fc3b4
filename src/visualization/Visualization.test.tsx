// @vitest-environment happy-dom
import { act } from 'react'
import { createRoot } from 'react-dom/client'
import { expect, it, onTestFinished, vi } from 'vitest'
import type { Gender } from '#/api'
import { useUserStore } from '#/auth/userStore'
import { LocalizationContextProvider } from '#/localization/LocalizationContext'
import { ScreenHeight } from '#/platform/flags'
import { ThemeContextProvider } from '#/ui/theme/ThemeContext'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { testExercise } from '#/workout/exercises/testExercise'
import type { VisualizationProps } from './types'
import { FullVisualization } from './Visualization'

// React warns about calls of `act` where this flag is not set.
vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true)
// The drawing library loads only on a device or in a browser.
vi.mock('react-native-svg', () => {
  // The `testID` becomes the element's id, so the tests can find figures and muscles by selector.
  // The other props reach the DOM as they are, which lets the tests read `fill`, `width` and
  // `height` as attributes.
  const element =
    (Tag: 'svg' | 'g' | 'path') =>
    ({ testID, ...props }: { testID?: string }) => <Tag id={testID} {...props} />
  return { Svg: element('svg'), G: element('g'), Path: element('path') }
})

/**
 * The user's gender goes into the store before the first render, because the figures fall back to
 * it when the props name none.
 */
function draw(userGender: Gender, props: VisualizationProps) {
  useUserStore.setState(({ user }) => ({ user: { ...user, gender: userGender } }))
  const page = document.createElement('div')
  const root = createRoot(page)
  // A tree left mounted would go on reacting to the store changes of later tests.
  onTestFinished(() => act(() => root.unmount()))
  // `act` finishes the render and its effects before the page is returned.
  act(() =>
    root.render(
      <LocalizationContextProvider>
        <ThemeContextProvider>
          <FullVisualization {...props} />
        </ThemeContextProvider>
      </LocalizationContextProvider>,
    ),
  )
  return page
}

// The gender in the props wins over the user's, and "Unknown" is drawn as male.
it.each([
  { user: 'Male', gender: 'Female', drawn: 'female' },
  { user: 'Female', gender: 'Male', drawn: 'male' },
  { user: 'Female', gender: undefined, drawn: 'female' },
  { user: 'Unknown', gender: undefined, drawn: 'male' },
] as const)('draws $gender for a $user user as $drawn', ({ user, gender, drawn }) => {
  const ids = [...draw(user, { gender }).querySelectorAll('svg')].map(({ id }) => id)
  expect(ids).toEqual([`visualization-${drawn}-front`, `visualization-${drawn}-back`])
})

// The width wins over the height: 150 * 943 / 375 = 377.2, whatever the 20 says. A width of 0
// counts as none.
it.each([
  { props: { width: 150, height: 20 }, height: 377.2 },
  { props: { width: 0, height: 350 }, height: 350 },
  { props: {}, height: ScreenHeight / 2 },
])('is $height high for $props', ({ props, height }) => {
  const front = draw('Female', props).querySelector('svg')
  expect(Number(front?.getAttribute('height'))).toBeCloseTo(height)
  expect(Number(front?.getAttribute('width'))).toBeCloseTo((height * 375) / 943)
})

it('colours by volume once the exercise is known, weighed for the person shown', () => {
  const page = draw('Female', {
    gender: 'Male',
    involvement: [{ exerciseId: 'press', sets: [{ weight: 100, reps: 15 }] }],
    style: { inactiveMuscleColor: 'gray', muscleColors: ['#000', '#F00'] },
  })
  // A function, since the attributes have to be read anew after the store changes.
  const fills = () =>
    ['#CHEST_UPPER', '#TRICEPS_LONG_HEAD', '#BACK_LATS'].map((muscle) =>
      page.querySelector(muscle)?.getAttribute('fill'),
    )
  // The sets name an exercise that the store doesn't hold yet, so no muscle has a level.
  expect(fills()).toEqual(['gray', 'gray', 'gray'])

  const press = testExercise({ exerciseMuscles: { CHEST_UPPER: 100, TRICEPS_LONG_HEAD: 50 } })
  // Nothing is rendered by hand here: the change in the store alone has to recolour the figures.
  act(() => useExerciseStore.setState({ exercises: { press } }))
  // The chest reaches the end of the scale, where the last colour is returned unmixed, hence
  // "#F00" and not an rgba text. The triceps lies between black and red: 109 / 255 is a level of
  // about 43.
  expect(fills()).toEqual(['#F00', 'rgba(109,0,0,1)', 'gray'])
})
