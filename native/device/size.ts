import { Dimensions } from 'react-native'

const kinds = {
  phone: { deviceType: 1, width: 390, height: 844 },
  phoneOnItsSide: { deviceType: 1, width: 844, height: 390 },
  tablet: { deviceType: 2, width: 1180, height: 820 },
}

/** Before the app starts, which asks only once; only its window changes later. */
export function setDevice(kind: keyof typeof kinds, window?: { width: number }) {
  const { deviceType, ...size } = kinds[kind]
  const screen = { ...size, scale: 3, fontScale: 1 }
  Dimensions.set({ window: { ...screen, ...window }, screen })
  const ExpoDevice = { deviceType, osName: 'System', osVersion: '26', modelName: kind }
  Object.assign(globalThis.expo.modules, { ExpoDevice })
}
