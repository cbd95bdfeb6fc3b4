/** What importing an audio file gives: an address on the web, a number on phones. */
export type SoundFile = string | number

export interface Sound {
  /** Rejects when the file cannot be read or is no sound. */
  load(key: string, file: SoundFile): Promise<void>
  /** Starts from the beginning, also while the sound is still playing. */
  play(key: string): void
}
