/** A rest between two sets, as the lock screen shows it. Everything is text. */
export interface RestRecord {
  workoutName: string
  exerciseName: string
  /** In milliseconds since the epoch. */
  timerEndTime: string
  setSequence: string
  expandedCenterTitle: string
  expandedLeadingTitle: string
  imageUrl?: string
  imagePreview?: string
}

/** There is one activity at most: a second start takes over the first. Failures reject. */
export interface LiveActivity {
  start(record: RestRecord): Promise<void>
  update(record: RestRecord): Promise<void>
  stop(): Promise<void>
}
