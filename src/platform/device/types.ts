export interface Locale {
  languageCode: string
  countryCode: string
}

export interface Build {
  appVersion: string
  buildNumber: string
  applicationId: string
  systemName: string
  systemVersion: string
  model: string
  /** A tablet by its kind, whatever its width; see `isTablet` for the width. */
  isTabletDevice: boolean
  hermes: boolean
}

/** What the device does not tell is absent. */
export interface DeviceInfo {
  uniqueId: string
  deviceName?: string
  deviceType?: string
  device?: string
  deviceId?: string
  ipAddress?: string
  totalMemory?: number
  totalDiskCapacity?: number
  manufacturer?: string
}

export interface Device {
  /** In the user's order. */
  locales(): Locale[]
  country(): string
  build: Build
  info(): Promise<DeviceInfo>
}
