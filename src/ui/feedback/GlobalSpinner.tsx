import { useStore } from 'zustand'
import { GlobalSpinner as calls, spinnerVisibility } from '#/services/feedback/globalSpinner'
import { ModalSpinner } from './ModalSpinner'

/** Stands once at the root. Code anywhere shows and hides it. */
function GlobalSpinnerHost() {
  const { visible, giveUp } = useStore(spinnerVisibility)
  return <ModalSpinner visible={visible} onCancel={giveUp} />
}

export const GlobalSpinner = Object.assign(GlobalSpinnerHost, calls)
