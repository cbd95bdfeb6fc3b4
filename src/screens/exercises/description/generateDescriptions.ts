/*
 * Asks the AI service for descriptions and turns its reply into one text per language. The key
 * comes from secure storage; if there is none, the user is prompted for it and has to start the
 * generation again. A refused key, a failed request and an unreadable reply each end in a dialog
 * and undefined.
 */
import type { Translations } from '#/navigation/params/exercises'
import { ai } from '#/platform/ai'
import { CodedError } from '#/platform/codedError'
import { dialogs } from '#/platform/dialogs'
import { secure } from '#/platform/secure'
import { GlobalSpinner } from '#/services/feedback/globalSpinner'
import { errorReporter } from '#/services/logging/errorReporter'

const KEY_NAME = 'open_api_key'

/** Gives nothing when there is no answer to review; the administrator has then been told why. */
export async function generateDescriptions(prompt: string): Promise<Translations | undefined> {
  // Trimmed on reading, since askForKey stores the key as it was typed.
  const key = secure.getItem(KEY_NAME)?.trim()
  if (!key) return askForKey()

  let reply: string | null
  try {
    reply = await complete(prompt, key)
  } catch (failure) {
    if (failure instanceof CodedError && failure.code === 'key_refused') {
      // With the key gone, the next call asks for a new one instead of being refused again.
      secure.deleteItem(KEY_NAME)
      return tell('The API Key was refused. Try again to enter another one.')
    }
    // Any other failure is reported and then handled like an empty reply, so one message serves
    // both.
    errorReporter.capture(failure)
    reply = null
  }
  if (!reply) return tell('Failed to generate descriptions')
  return parseTexts(reply) ?? tell(`Failed to parse generated descriptions\n\n${reply}`)
}

function complete(content: string, key: string) {
  // The finally below hides the spinner on success and failure alike, before the caller can open a
  // dialog.
  GlobalSpinner.show()
  const settings = { max_tokens: 500, temperature: 0.5, top_p: 0.9 }
  const penalties = { frequency_penalty: 0.5, presence_penalty: 0 }
  return ai
    .complete(
      { model: 'gpt-4o', messages: [{ role: 'system', content }], ...settings, ...penalties },
      key,
    )
    .finally(GlobalSpinner.hide)
}

function parseTexts(reply: string): Translations | undefined {
  try {
    // Models often wrap JSON in a Markdown code fence, which JSON.parse would reject.
    const value: unknown = JSON.parse(reply.replace(/```(json)?/g, '').trim())
    // null and arrays have to be ruled out by themselves, as typeof calls them objects too.
    if (typeof value !== 'object' || value === null || Array.isArray(value)) return undefined
    const isTexts = Object.values(value).every((text) => typeof text === 'string')
    return isTexts ? (value as Translations) : undefined
  } catch {
    return undefined
  }
}

function askForKey(): undefined {
  const keep = (key?: string) =>
    key?.trim() ? secure.setItem(KEY_NAME, key) : tell('API Key cannot be empty')
  dialogs.prompt(
    'Missing OpenAI API Key',
    'Please enter your OpenAI API Key',
    [
      { text: 'Cancel', style: 'cancel' },
      { text: 'OK', onPress: keep },
    ],
    'secure-text',
  )
}

/**
 * Returns undefined so that a caller can show the message and give no result in one statement.
 */
function tell(message: string): undefined {
  dialogs.alert('Error', message)
}
