import { onReturn } from '../app/onReturn'
import { createTimers } from './deadlines'

/** A suspended app runs no timers: what fell due meanwhile comes when the user returns. */
export const timers = createTimers({ onHeldUp: onReturn })
