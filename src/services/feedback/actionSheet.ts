import { createStore } from 'zustand/vanilla'

export interface ActionSheetOptions {
  title?: string
  message?: string
  options: readonly { title: string; onPress?: () => unknown }[]
  /** This option gets no button: it runs when the sheet closes without a choice. */
  cancelButtonIndex?: number
  /** This option comes last, in red. */
  destructiveButtonIndex?: number
}

interface ActionSheetState {
  shown?: ActionSheetOptions
  isLeaving?: boolean
  /** A question asked while the shown one was sliding away. */
  next?: ActionSheetOptions
}

/** The mounted host draws what stands here. */
export const actionSheetStore = createStore<ActionSheetState>(() => ({}))

/** Lets the user confirm or choose, from anywhere. A second question takes the first one's place. */
export function ThemedActionSheet(options: ActionSheetOptions) {
  actionSheetStore.setState(({ isLeaving }) => (isLeaving ? { next: options } : { shown: options }))
}

/** For when the open question has lost its sense. */
export const dropQuestion = () => actionSheetStore.setState({}, true)

interface Confirmation extends Pick<ActionSheetOptions, 'title' | 'message'> {
  button: string
  onConfirm(): unknown
}

/** Asks before something that can't be undone. Closing the sheet is the no. */
export function confirmDestructive({ button, onConfirm, ...texts }: Confirmation) {
  const options = [{ title: button, onPress: onConfirm }]
  ThemedActionSheet({ ...texts, options, destructiveButtonIndex: 0 })
}
