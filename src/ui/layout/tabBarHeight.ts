import { isIOS } from '#/platform/flags'

// What the platform's tab bar takes until it has reported itself.
let height = isIOS ? 79 : 49.067

export const getTabBarHeight = () => height

export function setTabBarHeight(measured: number) {
  height = measured
}
