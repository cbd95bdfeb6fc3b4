import type { Maybe, Off, Texts } from '../common'

export interface Note {
  /** A note replaces an earlier one with the same id. */
  id: string
  title?: string
  body?: string
  data?: Texts
  /** The app itself tells it while it is in view. A window behind it may still ask for the note. */
  isForAbsent?: boolean
  android?: {
    channelId?: string
    /**
     * Due to the second, for an alarm's sign in the status bar until then. Some makers' phones hold
     * back all others for minutes (expo-notifications 58).
     */
    isAlarm?: boolean
  }
  /** "default" or the name of a sound file of the app. */
  ios?: { sound: string }
}

export interface Channel {
  id: string
  name: string
  sound?: string
  /** Android's own scale: 1 shows without a sound, 3 is the usual, 4 pops up. */
  importance?: 1 | 2 | 3 | 4
  vibration?: boolean
}

export type Trigger =
  | { at: number; repeat?: 'daily' | 'weekly' | 'monthly' }
  /** At this time of day, for the first time after so many days. */
  | { everyDays: number }

export type Permission = 'authorized' | 'provisional' | 'denied'

export interface Notifications {
  requestPermission(): Promise<Permission>
  createChannel(channel: Channel): Promise<string>
  /** False: it could not be shown. */
  show(note: Note): Promise<boolean>
  /** False: the time has passed, or this device cannot schedule. */
  schedule(note: Note, trigger: Trigger): Promise<boolean>
  cancelScheduled(ids?: string[]): Promise<void>
  /** Removes shown ones. */
  dismiss(ids?: string[]): Promise<void>
  displayed(): Promise<Note[]>
  scheduled(): Promise<Note[]>
  onPress(listener: (note: Note) => void): Off
  /** The one whose tap started the app. */
  getInitial(): Promise<Maybe<Note>>
}
