import { create } from 'zustand'
import { device } from '#/platform/device'

/** Whether lists have a detail pane beside them: on a tablet, unless its window has been narrowed. */
export const useHasPanes = create(() => device.build.isTabletDevice)
