/*
 * Shows a field that opens a sheet with a wheel of the numbers 0 to 99. The phase steers it: a
 * press sets 'open' and mounts the sheet, onClosing sets 'closing', and onClose sets 'closed' and
 * unmounts it. The ref to the sheet's controls is shared with the register from the context,
 * through which opening one field closes the others.
 */
import { useLayoutEffect, useRef, useState } from 'react'
import { systemKeyboard } from '#/platform/systemKeyboard'
import { createStyleSheet, Radius, Spacing, Text, useStyles } from '#/ui'
import { Touchable } from '#/ui/buttons/Touchable'
import type { SheetControls } from '#/ui/components/sheets/useSheetMotion'
import { range } from '#/utils/lists'
import { MagicPicker } from '../wheel/MagicPicker'
import { InputSheet } from './InputSheet'
import { useActiveInput } from './KeyboardLessInputProvider'

interface Props {
  title: string
  /** Lets a sheet around the field make room. */
  onWillOpen?: () => void
}

/**
 * Made once, because MagicPicker memoizes its rows by the identity of this array.
 */
const HUNDRED = range(100).map(String)

/** A field that brings up a wheel instead of the system's keyboard. */
export function KeyboardLessInput({ title, onWillOpen }: Props) {
  const styles = useStyles(themed)
  const register = useActiveInput()
  const controls = useRef<SheetControls>(null)
  // 'closing' keeps the sheet mounted while it slides away, yet no longer counts as open, so the
  // next press opens it again.
  const [phase, setPhase] = useState<'open' | 'closing' | 'closed'>('closed')
  const isOpen = phase === 'open'
  // The ref is registered and not the controls, so one registration lasts while sheets come and
  // go. The returned function removes it at unmount.
  useLayoutEffect(() => register?.registerRef(controls), [register])

  // On a first opening the ref is still null, since the sheet mounts with the next render, and
  // expand() is skipped.
  function toggle() {
    if (isOpen) return controls.current?.close()
    onWillOpen?.()
    systemKeyboard.dismiss()
    setPhase('open')
    // A sheet that is sliding away comes back.
    controls.current?.expand()
    // The field's own ref is spared, or the sheet just called back would be told to close again.
    register?.closeOthers(controls)
  }

  return (
    <>
      <Touchable
        aria-expanded={isOpen}
        onPress={toggle}
        style={[styles.field, isOpen && styles.open]}
      >
        <Text variant="headline">{title}</Text>
      </Touchable>
      {phase !== 'closed' && (
        <InputSheet
          ref={controls}
          title={title}
          onClosing={() => setPhase('closing')}
          onClose={() => setPhase('closed')}
        >
          <MagicPicker label={title} items={HUNDRED} height={275} itemStyle={styles.item} />
        </InputSheet>
      )}
    </>
  )
}

const themed = createStyleSheet((colors) => ({
  field: {
    height: 50,
    justifyContent: 'center',
    paddingHorizontal: Spacing.Horizontal,
    borderRadius: Radius.Medium,
    borderWidth: 2,
    borderColor: 'transparent',
    backgroundColor: colors.Gray(colors.isDark ? 5 : 6),
  },
  open: { borderColor: colors.Gray(1) },
  item: { alignItems: 'center' },
}))
