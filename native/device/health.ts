/** What the app has written into Apple Health. */
export const samples: { kind: string; unit: string; value: number }[] = []

export const appleHealth = {
  isHealthDataAvailable: () => true,
  /** True once the user has answered, whatever the answer. */
  requestAuthorization: async () => true,
  async saveQuantitySample(kind: string, unit: string, value: number) {
    return samples.push({ kind, unit, value })
  },
}
