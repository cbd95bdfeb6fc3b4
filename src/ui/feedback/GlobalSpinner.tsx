import { useStore } from 'zustand'
import { giveUpWaiting } from '#/api'
import { GlobalSpinner as calls, spinnerVisibility } from '#/services/feedback/globalSpinner'
import { ModalSpinner } from './ModalSpinner'

/** Stands once at the root. Code anywhere shows and hides it. */
function GlobalSpinnerHost() {
  const { visible, isRequest } = useStore(spinnerVisibility)
  return <ModalSpinner visible={visible} onCancel={isRequest ? giveUpWaiting : undefined} />
}

export const GlobalSpinner = Object.assign(GlobalSpinnerHost, calls)
