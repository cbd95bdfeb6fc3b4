import { loadedLater } from '#/navigation/loadedLater'
import { oncePerObject } from '#/utils/oncePerObject'
import { historyRestored } from '../restored'
import type { Route } from '../routes/route'

/** One component for a route, however many stacks mount it. */
export const lazyScreen = oncePerObject(({ load, needsNoHistory }: Route) =>
  loadedLater(async () => {
    const [screen] = await Promise.all([load(), needsNoHistory ?? historyRestored()])
    return screen
  }),
)
