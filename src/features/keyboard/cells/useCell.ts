import { type ComponentRef, useCallback, useLayoutEffect, useMemo, useRef, useState } from 'react'
import type { View } from 'react-native'
import { useStore } from 'zustand'
import { useWorkoutKeyboard } from '../grid/InputGridProvider'
import type { WorkoutInputHandle } from '../grid/inputGrid'
import { type FingerPress, noteCellPress } from '../secondPress'
import { type InputPosition, isDigit, type KeyPress, type WorkoutKeyboardParams } from '../types'
import { type Draft, followOwner } from './editing'
import type { CellLook } from './InputBaseComponent'

export interface CellProps extends InputPosition, CellLook {
  /** The owner's value. Only while it has the focus does the cell hold a text of its own. */
  value?: string | null
  onChangeValue?: (value: string | null) => void
  onRPEChange?: (rpe: number | null) => void
  /** Gets the weights of the chosen bands in kilograms; their sum comes back as `value`. */
  onBandChange?: (bands: number[]) => void
  onSubmit?: () => void
  onCopyUp?: () => void
  onFocus?: () => void
  /** Gets the cell that the focus goes to, if it stays in the list. */
  onBlur?: (next?: InputPosition) => void
  showErrorIfEmpty?: boolean
  /** Asked when the focus moves by itself: whether nobody types a value here. */
  isUnused?: () => boolean
}

interface CellKind {
  params(draft: Draft): WorkoutKeyboardParams
  edit(draft: Draft, press: KeyPress): Draft | undefined
  /** The value, or what stands in its place. */
  show(draft: Draft, isTyping: boolean): string
  /** The last word on the value, before the focus goes. */
  finish?(draft: Draft): void
}

/** What all cells share: their place in the grid, the focus and the keys. */
export function useCell(props: CellProps, kind: CellKind) {
  const { exerciseIndex, setIndex, inputIndex } = props
  const { label, unit, isInMenu, disabled, disableTracking } = props
  const { isSecondary, style, fontStyle, testID } = props
  const value = props.value || null
  const grid = useWorkoutKeyboard()
  const view = useRef<ComponentRef<typeof View>>(null)
  const [draft, setDraft] = useState<Draft>({ text: value })
  // Keys may come faster than drawings, and each builds on the one before.
  const latest = useRef({ props, kind, draft })

  const handle = useMemo((): WorkoutInputHandle => {
    const now = latest.current
    function hold(next: Draft) {
      now.draft = next
      setDraft(next)
    }
    return {
      position: { exerciseIndex, setIndex, inputIndex },
      isTracked: () => !now.props.disableTracking,
      isDisabled: () => Boolean(now.props.disabled),
      isEmpty: () => now.draft.text === null,
      isBlank: () => !/[1-9]/.test(now.kind.show(now.draft, true)),
      isUnused: () => Boolean(now.props.isUnused?.()),
      view: () => view.current,
      enter() {
        hold({ text: now.props.value || null })
        now.props.onFocus?.()
        return now.kind.params(now.draft)
      },
      leave(next) {
        now.kind.finish?.(now.draft)
        now.props.onBlur?.(next?.position)
      },
      press(press) {
        if (press.key === 'RPE') return now.props.onRPEChange?.(press.rpe)
        if (press.key === 'resistance-band') return now.props.onBandChange?.(press.bands)
        if (press.key === 'submit') return now.props.onSubmit?.()
        if (press.key === 'copy-up') return now.props.onCopyUp?.()
        const { replaces } = grid.store.getState()
        const isFirstDigit = replaces && (isDigit(press.key) || press.key === 'X')
        const edited = now.kind.edit(isFirstDigit ? { text: null } : now.draft, press)
        if (!edited) return
        hold(edited)
        // What was typed goes on. What the clock, + or − has written is typed anew.
        const isWritten = ['time', 'increment', 'decrement'].includes(press.key)
        if (replaces !== isWritten) grid.store.setState({ replaces: isWritten })
        now.props.onChangeValue?.(edited.text)
      },
    }
  }, [grid, exerciseIndex, setIndex, inputIndex])

  const focus = useStore(grid.store, ({ focused, replaces }) =>
    focused !== handle ? 'none' : replaces ? 'replacing' : 'typing',
  )
  const focused = focus !== 'none'

  useLayoutEffect(() => grid.register(handle), [grid, handle])

  useLayoutEffect(() => {
    if (grid.getFocusedInput() !== handle) {
      latest.current.draft = { text: value }
      return
    }
    const followed = followOwner(latest.current.draft, value)
    if (followed === latest.current.draft) return
    latest.current.draft = followed
    setDraft(followed)
  }, [grid, handle, value])

  useLayoutEffect(() => {
    Object.assign(latest.current, { props, kind })
    if (focused) grid.update(handle, kind.params(latest.current.draft))
  })

  const onPress = useCallback(
    (press?: FingerPress) => {
      noteCellPress(press?.nativeEvent)
      grid.focus(handle)
    },
    [grid, handle],
  )
  const onTab = useCallback(() => grid.events.emit('tab', handle), [grid, handle])
  const named = { label, unit, isInMenu, testID }
  const look = { ...named, disabled, disableTracking, isSecondary, style, fontStyle }
  const shown: Draft = focused ? draft : { text: value }
  const hasValue = shown.text !== null
  return {
    ...look,
    ref: view,
    value: kind.show(shown, focused),
    focused,
    hasValue,
    isSelected: hasValue && focus === 'replacing',
    isError: Boolean(props.showErrorIfEmpty) && !hasValue,
    onPress,
    onTab,
  }
}
