export type Readable = 'activeEnergyBurned'
export type Writable = 'workout' | 'weight' | 'bodyFatPercentage'

export interface Sample {
  start: string
  end: string
  kilocalories: number
}

/** The phone's health records. Times are ISO texts in UTC; false means that it was not done. */
export interface Health {
  /** Asks the user, the first time. Save only after it has answered. */
  init(permissions: { read: Readable[]; write: Writable[] }): Promise<boolean>
  activeEnergy(start: string, end: string): Promise<Sample[]>
  saveWorkout(workout: {
    start: string
    end: string
    type: 'traditionalStrengthTraining'
    name: string
  }): Promise<boolean>
  saveWeight(sample: { pounds: number; date: string }): Promise<boolean>
  /** 15 for 15 %. */
  saveBodyFat(sample: { percent: number; date: string }): Promise<boolean>
}
