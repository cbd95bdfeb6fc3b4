/** Ends a subscription. */
export type Off = () => void
/** null: nothing there, or not available on this device. */
export type Maybe<T> = T | null
export type Texts = Record<string, string>
