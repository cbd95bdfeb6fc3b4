import { type Query, querystring } from './querystring'

export type FetchAPI = (url: string, init: RequestInit) => Promise<Response>

export interface FetchParams {
  url: string
  init: RequestInit
}

export interface RequestContext extends FetchParams {
  fetch: FetchAPI
}

export interface ResponseContext extends RequestContext {
  response: Response
}

/** An observer of every exchange. What it completes with replaces the request or the response. */
export interface Middleware {
  pre?(context: RequestContext): Promise<FetchParams | undefined>
  post?(context: ResponseContext): Promise<Response | undefined>
}

/** A file on the device, as a picker names it. */
export interface FileReference {
  uri: string
  name: string
  type?: string
}

/** Makes a file of the device an entry of a form. */
export type FormFile = (file: FileReference) => Promise<Blob>

type Credential<Arguments extends unknown[]> =
  string | ((...args: Arguments) => string | undefined | Promise<string | undefined>)

export interface ConfigurationParameters {
  /** Scheme, host and path, without a slash at the end. */
  basePath?: string | null
  fetchApi?: FetchAPI
  middleware?: Middleware[]
  queryParamsStringify?: (params: Query) => string
  username?: string
  password?: string
  apiKey?: Credential<[name: string]>
  accessToken?: Credential<[name?: string, scopes?: string[]]>
  /** Ends, when it is aborted, the requests that were made with the present token. */
  session?: () => AbortSignal | undefined
  headers?: Record<string, string>
  credentials?: RequestCredentials
  formFile?: FormFile
}

const BASE_PATH = 'http://localhost'

export class Configuration {
  private readonly parameters: ConfigurationParameters

  constructor(parameters: ConfigurationParameters = {}) {
    this.parameters = parameters
  }

  get basePath() {
    return this.parameters.basePath ?? BASE_PATH
  }

  get fetchApi(): FetchAPI {
    // Browsers refuse a `fetch` that is called as another object's method.
    return this.parameters.fetchApi ?? ((url, init) => fetch(url, init))
  }

  get middleware() {
    return this.parameters.middleware ?? []
  }

  get queryParamsStringify() {
    return this.parameters.queryParamsStringify ?? querystring
  }

  get username() {
    return this.parameters.username
  }

  get password() {
    return this.parameters.password
  }

  get apiKey() {
    return asFunction(this.parameters.apiKey)
  }

  get accessToken() {
    return asFunction(this.parameters.accessToken)
  }

  get session() {
    return this.parameters.session?.()
  }

  get headers() {
    return this.parameters.headers
  }

  get credentials() {
    return this.parameters.credentials
  }

  get formFile() {
    return this.parameters.formFile
  }
}

function asFunction<Arguments extends unknown[]>(credential?: Credential<Arguments>) {
  if (!credential) return undefined
  return typeof credential === 'function' ? credential : () => credential
}
