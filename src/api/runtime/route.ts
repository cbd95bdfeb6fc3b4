import type { HTTPMethod } from './baseApi'

/** The header by which the backend knows a write that comes again. */
export const WRITE_KEY = 'idempotency-key'

/** The header that counts its attempts: a bad connection can deliver an earlier one after a later one. */
export const WRITE_ATTEMPT = 'idempotency-attempt'

/** How the backend finds and checks an operation's arguments in a request. */
export interface Route {
  method: HTTPMethod
  /** With :placeholders. */
  path: string
  /** Whether a request without a valid access token is refused. */
  token: 'required' | 'optional'
  /** The values of an edit that say what it changes: a later edit of the same replaces an earlier one. */
  subject?: string[]
  /** What its JSON body may have, if that is more than usual. */
  megabytes?: number
  /** Arguments by name, each with its name in the path or the query. */
  params?: Record<string, string>
  query?: Record<string, string>
  /** The argument that the body carries: as JSON, or as one part of a form. */
  body?: { argument: string; part?: string }
  result: 'json' | 'text' | 'nothing'
  /** JSON schemas, as Fastify's routes take them. */
  schema: { params?: object; querystring?: object; body?: object }
}
