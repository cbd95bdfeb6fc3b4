import { createStore } from 'zustand/vanilla'

/** When the hold that is counted down ends; 0 without one. The app signals it like the end of a rest. */
export const holdEnd = createStore(() => ({ at: 0 }))
