import { Configuration, type FetchAPI, type FileReference, type Middleware } from './configuration'
import type { Query } from './querystring'
import { sessions } from './responses'

export type HTTPMethod = 'GET' | 'POST' | 'PUT' | 'DELETE'

export interface RequestDescription {
  path: string
  method: HTTPMethod
  headers: Record<string, string>
  query?: Query
  body?: unknown
  signal?: AbortSignal
}

/** What one operation adds to the shape that all of them share. */
interface Operation {
  name: string
  method: HTTPMethod
  /** Its {placeholders} name required arguments. */
  path: string
  /** In the order in which missing ones are reported. */
  required?: Record<string, unknown>
  query?: Query
  /** Present, even if undefined, when the operation takes a JSON body. */
  json?: unknown
  form?: Record<string, Blob | FileReference | undefined>
  withoutToken?: true
}

/** @public */
export class RequiredError extends Error {
  override readonly name = 'RequiredError'
  readonly field: string

  constructor(field: string, message?: string) {
    super(message)
    this.field = field
  }
}

/** @public */
export function canConsumeForm(consumes: { contentType: string }[]): boolean {
  return consumes.some(({ contentType }) => contentType === 'multipart/form-data')
}

export class BaseAPI {
  protected readonly configuration: Configuration
  private middleware: Middleware[]

  constructor(configuration = new Configuration()) {
    this.configuration = configuration
    this.middleware = configuration.middleware
  }

  withMiddleware(...middleware: Middleware[]): this {
    const next = this.clone()
    next.middleware.push(...middleware)
    return next
  }

  withPreMiddleware(...functions: NonNullable<Middleware['pre']>[]): this {
    return this.withMiddleware(...functions.map((pre) => ({ pre })))
  }

  withPostMiddleware(...functions: NonNullable<Middleware['post']>[]): this {
    return this.withMiddleware(...functions.map((post) => ({ post })))
  }

  /** Sends one operation. Nothing leaves the device when a required argument is missing. */
  protected async send(operation: Operation): Promise<Response> {
    const { name, method, path, required = {}, query = {}, form } = operation
    for (const [field, value] of Object.entries(required)) {
      if (value === null || value === undefined) {
        throw new RequiredError(
          field,
          `Required parameter requestParameters.${field} was null or undefined when calling ${name}.`,
        )
      }
    }

    const headers: Record<string, string> = {}
    if ('json' in operation) headers['Content-Type'] = 'application/json'
    // Before anything is awaited: the request belongs to the session in which it was decided.
    const { session } = this.configuration
    const token = !operation.withoutToken && (await this.configuration.accessToken?.('bearer', []))
    if (token) headers.Authorization = `Bearer ${token}`

    return this.request({
      method,
      path: path.replace(/\{(\w+)\}/g, (_, argument) => pathSegment(required[argument])),
      headers,
      query: Object.fromEntries(Object.entries(query).filter(([, value]) => value !== undefined)),
      body: form ? await this.formData(form) : operation.json,
      signal: token ? session : undefined,
    })
  }

  /** Completes with a success; any other response is thrown as it is, its body unread. */
  protected async request(description: RequestDescription): Promise<Response> {
    const { url, init } = this.createFetchParams(description)
    const response = await this.fetchApi(url, init)
    description.signal?.throwIfAborted()
    if (description.signal) sessions.set(response, description.signal)
    if (response.status >= 200 && response.status < 300) return response
    throw response
  }

  private createFetchParams({ path, method, headers, query, body, signal }: RequestDescription) {
    let url = this.configuration.basePath + path
    if (query && Object.keys(query).length > 0) {
      url += `?${this.configuration.queryParamsStringify(query)}`
    }
    const init: RequestInit = {
      method,
      headers: { ...this.configuration.headers, ...headers },
      body: isReadyBody(body) ? body : JSON.stringify(body),
      credentials: this.configuration.credentials,
      signal,
    }
    return { url, init }
  }

  private async fetchApi(url: string, init: RequestInit): Promise<Response> {
    const fetch: FetchAPI = (...request) => this.fetchApi(...request)
    let sent = { url, init }
    for (const { pre } of this.middleware) {
      sent = (await pre?.({ fetch, ...sent })) ?? sent
    }
    let response = await this.configuration.fetchApi(sent.url, sent.init)
    for (const { post } of this.middleware) {
      // Each observer gets a copy, so that reading its body leaves the caller's unread.
      response = (await post?.({ fetch, url, init, response: response.clone() })) ?? response
    }
    return response
  }

  private async formData(parts: NonNullable<Operation['form']>): Promise<FormData> {
    const form = new FormData()
    for (const [name, file] of Object.entries(parts)) {
      if (!file) continue
      const entry = file instanceof Blob ? file : await this.configuration.formFile?.(file)
      if (!entry) throw new Error('Sending a file of the device needs formFile')
      form.append(name, entry)
    }
    return form
  }

  private clone(): this {
    const next: this = Object.create(this)
    next.middleware = [...this.middleware]
    return next
  }
}

function isReadyBody(body: unknown): body is FormData | URLSearchParams | Blob {
  return body instanceof FormData || body instanceof URLSearchParams || body instanceof Blob
}

/**
 * A URL's segment "." or ".." is a step to another path, even percent-encoded. Encoded twice it
 * remains an identifier, if one that nobody has.
 */
function pathSegment(value: unknown): string {
  const segment = encodeURIComponent(String(value))
  return /^\.{1,2}$/.test(segment) ? segment.replaceAll('.', '%252E') : segment
}
