import { fetchNextScripts } from './nextScripts'
import { fetchNewVersion } from './serviceWorker'
import { updates as standIn } from './standIn'
import type { Updates } from './types'

export const updates: Updates = { ...standIn, fetchNewest: fetchNewVersion, fetchNextScripts }
