export interface Opener {
  canOpen(url: string): Promise<boolean>
  /** Rejects when nothing can open the address. */
  open(url: string): Promise<void>
  sms(to: string, body?: string): Promise<void>
  call(to: string): Promise<void>
  /** The app's page in the system settings; false: there is none. */
  openSettings(): Promise<boolean>
}
