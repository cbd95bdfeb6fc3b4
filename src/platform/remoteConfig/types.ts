export type ConfigValues = Readonly<Record<string, string | boolean>>

export interface RemoteConfig {
  /** The address of the values: one flat record. */
  configure(settings: { url: string }): void
  setDefaults(values: ConfigValues): Promise<void>
  /** True: new values are active. Rejects on failure; what was active before stays. */
  fetchAndActivate(): Promise<boolean>
  getString(key: string): string
  getBoolean(key: string): boolean
}
