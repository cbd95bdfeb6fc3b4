export interface Mail {
  subject?: string
  recipients: string[]
  body: string
  isHtml: boolean
}

/** "unknown": the mail program has it and says no more. */
export type MailOutcome = 'sent' | 'cancelled' | 'unknown' | 'unavailable'

export interface MailComposer {
  compose(mail: Mail): Promise<MailOutcome>
}
