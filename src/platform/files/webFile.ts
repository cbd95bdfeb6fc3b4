/**
 * Loads an address and wraps its content in a `File`. A name or type from the caller wins;
 * otherwise the name comes from the address and the type from the response.
 */
export async function fileAt(uri: string, name?: string, type?: string): Promise<File> {
  const response = await fetch(uri)
  if (!response.ok) throw new Error(`File not readable: ${response.status}`)
  const content = await response.blob()
  return new File([content], name ?? nameIn(uri, content.type), { type: type ?? content.type })
}

/** `files.write` puts the name behind a "#". */
function nameIn(uri: string, type: string): string {
  const written = /^blob:.*#(.+)$/.exec(uri)?.[1]
  return written ? decodeURIComponent(written) : `Trenvo.${type.split('/')[1] ?? 'txt'}`
}
