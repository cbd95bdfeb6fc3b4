import { Toast } from '#/services/feedback/toast'
import { useBusy } from '../../buttons/useBusy'
import { useLeave } from './useLeave'

/** For a form that leaves once it is saved. Until then, and on its way out, it is not sent again. */
export function useSubmit() {
  const { isShown, leave } = useLeave()
  const [isBusy, run] = useBusy()

  function submit(send: () => Promise<unknown>) {
    if (isBusy || !isShown()) return
    // A toast about the last attempt would seem to be about this one.
    Toast.hide()
    void run(send)
  }

  return { isBusy, submit, isShown, leave }
}
