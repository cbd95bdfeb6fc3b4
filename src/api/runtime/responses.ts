import type { Json } from './json'

export interface ApiResponse<T> {
  raw: Response
  value(): Promise<T>
}

/** The session of each answer that has one. It may end while the body is still being read. */
export const sessions = new WeakMap<Response, AbortSignal>()

/** For each answer that may hold only a part of its list: what makes it whole. */
export const completions = new WeakMap<Response, (part: Json, read: (json: Json) => Json) => Json>()

const inSession = <T>(raw: Response, body: Promise<T>) =>
  body.finally(() => sessions.get(raw)?.throwIfAborted())

export class JSONApiResponse<T> implements ApiResponse<T> {
  readonly raw: Response
  private readonly read: (json: Json) => T

  constructor(raw: Response, read: (json: Json) => T = (json) => json) {
    this.raw = raw
    this.read = read
  }

  async value(): Promise<T> {
    const json = await inSession(this.raw, this.raw.json())
    const complete = completions.get(this.raw)
    // Backends of earlier versions always answer the whole list.
    return complete && !Array.isArray(json) ? complete(json, this.read) : this.read(json)
  }
}

export class VoidApiResponse implements ApiResponse<void> {
  readonly raw: Response

  constructor(raw: Response) {
    this.raw = raw
  }

  async value(): Promise<void> {}
}

/** @public */
export class BlobApiResponse implements ApiResponse<Blob> {
  readonly raw: Response

  constructor(raw: Response) {
    this.raw = raw
  }

  value(): Promise<Blob> {
    return inSession(this.raw, this.raw.blob())
  }
}

export class TextApiResponse implements ApiResponse<string> {
  readonly raw: Response

  constructor(raw: Response) {
    this.raw = raw
  }

  value(): Promise<string> {
    return inSession(this.raw, this.raw.text())
  }
}
