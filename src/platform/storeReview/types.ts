/** The store's own prompt for a rating. */
export interface StoreReview {
  hasAction(): Promise<boolean>
  isAvailable(): Promise<boolean>
  /** Rejects on failure. Whether the prompt then appears is the store's choice. */
  request(): Promise<void>
}
