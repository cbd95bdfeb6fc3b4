/** A longer run of letters and digits is a secret, not an identifier. */
const LONGEST_ID = 40
const LONGEST_TEXT = 4000
/** Records nest no deeper than this, unless they contain themselves. */
const DEEPEST = 6
const REMOVED = '[removed]'

/** The last words of members that hold secrets or what people wrote. */
const PRIVATE = new Set([
  ...['token', 'secret', 'password', 'authorization', 'cookie', 'key', 'invitation'],
  ...['header', 'headers', 'body', 'data', 'notification', 'message', 'messages', 'content'],
  ...['text', 'note', 'notes', 'comment', 'comments', 'prompt', 'answer'],
])

const UUID = /[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}/gi
const LABELLED =
  /((?:token|secret|password|authorization|api[-_ ]?key|invitation)["']?\s*[:=]\s*["']?)(?!(?:bearer|basic) )[^\s"',;}]+/gi

function hideSecret(run: string): string {
  const own = run.replace(UUID, '')
  return own.length > LONGEST_ID && /\d/.test(own) ? REMOVED : run
}

/** An address without its query and without the name in the link of a chat. */
function address(value: string): string {
  return (
    value
      // In a stack the line and the column stand behind the query.
      .replace(/[?#].*?(:\d+:\d+)?$/s, '$1')
      .replace(/(\/messages\/chat\/[^/]+\/)[^/]+/, '$1…')
  )
}

function text(value: string): string {
  return (
    value
      // The parser quotes the data that it could not read.
      .replace(/(Unexpected token '.{1,2}'), .*? is not valid JSON/gs, '$1 in JSON')
      .replace(/\b[a-z][\w+.-]*:\/\/[^\s"'<>)]+/gi, address)
      .replace(/[?#&][\w.%[\]-]+=[^\s"'<>)]*/g, '')
      .replace(/\b(bearer|basic) +[\w+/=.~-]+/gi, `$1 ${REMOVED}`)
      .replace(LABELLED, `$1${REMOVED}`)
      .replace(/\beyJ[\w-]+\.[\w.-]+/g, REMOVED)
      .replace(/PushToken\[[^\]]*\]/g, `PushToken${REMOVED}`)
      // Built scripts carry a long hash in their names, which a stack needs.
      .replace(/[\w+=-]{41,}(?![\w+=-]|\.js)/g, hideSecret)
      .slice(0, LONGEST_TEXT)
  )
}

/** Only short identifiers: the other parameters of a screen are names, texts and whole records. */
function routeParams(params: object): object {
  return Object.fromEntries(
    Object.entries(params).filter(
      ([key, value]) =>
        /^id$|Id$/.test(key) &&
        ['string', 'number'].includes(typeof value) &&
        String(value).length <= LONGEST_ID,
    ),
  )
}

function isPrivate(key: string): boolean {
  const lastWord = key.match(/[A-Z]?[a-z]+|[A-Z]+/g)?.at(-1)
  return PRIVATE.has(lastWord?.toLowerCase() ?? '')
}

/** Any value that goes with an event or a breadcrumb. */
function data(value: unknown, depth = 0): unknown {
  if (typeof value === 'string') return text(value)
  if (typeof value === 'number' || typeof value === 'boolean') return value
  if (typeof value !== 'object' || value === null || depth > DEEPEST) return undefined
  if (Array.isArray(value)) return value.map((item) => data(item, depth + 1))
  if (isResponse(value) || value instanceof Error) return failure(value)
  return Object.fromEntries(
    Object.entries(value)
      .filter(([key]) => !isPrivate(key))
      .map(([key, member]) => [
        key,
        key === 'params' && member ? routeParams(member) : data(member, depth + 1),
      ]),
  )
}

interface FailedResponse {
  status: number
  url: string
  method?: string
  code?: string
}

function isResponse(value: object): value is FailedResponse {
  return 'status' in value && 'url' in value && typeof value.url === 'string'
}

interface FailureReport {
  title: string
  [detail: string]: unknown
}

/** Whatever was thrown. Of a backend's answer only method, path, status and code are left. */
function failure(thrown: unknown): FailureReport {
  if (typeof thrown !== 'object' || thrown === null) return { title: text(String(thrown)) }
  if (isResponse(thrown)) {
    const { method, url, status, code } = thrown
    const path = address(url).replace(/^[\w.+-]+:\/\/[^/]+/, '')
    return { title: 'Failed response', method, path, status, code }
  }
  if (!(thrown instanceof Error)) return { title: 'Not an error', ...Object(data({ ...thrown })) }
  return {
    title: text(`${thrown.name}: ${thrown.message}`),
    code: 'code' in thrown ? data(thrown.code) : undefined,
    stack: text(thrown.stack ?? ''),
  }
}

/** Cuts secrets and what people wrote out of everything that is recorded. */
export const redact = { text, address, routeParams, data, failure }
