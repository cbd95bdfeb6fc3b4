/*
 * Holds the default prompt and puts an exercise's names into the prompt in use.
 */
import type { Translations } from '#/navigation/params/exercises'

export const PROMPT_KEY = 'openai.exercise.description.prompt'

/**
 * The reply format asked for here, an object of plain strings, is the one that parseTexts accepts.
 */
export const DEFAULT_PROMPT = `Provide a raw JSON response with translations for Polish ("pl") and English ("en"). Follow this structure:
{ "pl": "Polish translation", "en": "English translation" }

Keep the response concise, limiting each translation to 3-4 sentences. Include:
- A brief explanation of the exercise name and alternative names.
- The main muscles targeted.
- Simple instructions on how to perform the exercise.

Exercise name {{exerciseName}}`

/**
 * Fills the first placeholder only; a template without one comes back unchanged. A missing or
 * empty name is skipped.
 */
export function fillPrompt(template: string, { en, pl }: Translations) {
  const names = (en ? ` in English: "${en}"` : '') + (pl ? ` in Polish: "${pl}"` : '')
  // As a function, or a "$&" in a name would be read as a pattern.
  return template.replace('{{exerciseName}}', () => names)
}
