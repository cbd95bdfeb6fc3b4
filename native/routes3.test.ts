/*
 * Hands quarter 3 of the routes to `visit`, in a file that Jest can run beside others.
 */
import { quarterOfRoutes, visit } from './tour'

visit(quarterOfRoutes(3))
