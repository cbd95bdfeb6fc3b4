import { loadedLater } from '#/navigation/loadedLater'
import { oncePerObject } from '#/utils/oncePerObject'
import type { Route } from '../routes/route'

/** One component for a route, however many stacks mount it. */
export const lazyScreen = oncePerObject(({ load }: Route) => loadedLater(load))
