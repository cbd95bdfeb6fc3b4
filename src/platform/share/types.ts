export interface ShareContent {
  title?: string
  message?: string
  url?: string
  /** Address of a file. */
  file?: string
}

/** Browsers without a share sheet copy texts ("copied") and download files ("saved"). */
export type ShareOutcome = 'shared' | 'dismissed' | 'copied' | 'saved' | 'unavailable'

export interface Share {
  open(content: ShareContent): Promise<ShareOutcome>
}
