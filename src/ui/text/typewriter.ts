import { isIOS } from '#/platform/flags'

/** Android has no Courier New. */
export const typewriter = { fontFamily: isIOS ? 'Courier New' : 'monospace' }
