import { refresh } from '@react-native-community/netinfo'

export { network } from './probe'

// The package listens to the page's connection alone, which not every Chromium tells of a lost
// network. A page opened without one would never learn that it is back (e2e/offline.spec.ts).
for (const change of ['online', 'offline']) addEventListener(change, () => void refresh())
