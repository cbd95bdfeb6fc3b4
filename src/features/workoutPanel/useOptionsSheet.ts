import { useState } from 'react'
import { keyboardCommands } from '#/features/keyboard/bus'
import { systemKeyboard } from '#/platform/systemKeyboard'

/** A sheet that is drawn only while it is open, and takes the place of both keyboards. */
export function useOptionsSheet() {
  const [isOpen, setOpen] = useState(false)
  return {
    isOpen,
    open() {
      keyboardCommands.dismiss()
      systemKeyboard.dismiss()
      setOpen(true)
    },
    onClose: () => setOpen(false),
  }
}
