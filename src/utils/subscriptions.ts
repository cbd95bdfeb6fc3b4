/** Ends several subscriptions as one. */
export const all =
  (...ends: (() => void)[]) =>
  () => {
    for (const end of ends) end()
  }
