import { randomBytes } from 'node:crypto'
import { setImmediate } from 'node:timers/promises'
import type { ImageDto } from '#/api/generated/account'
import type { Context, Services } from '../../context/context'
import { Refusal } from '../../utils/refusal'

/** A dark area, for records that must have a picture. */
export const plainImage = 'plain'

interface Image {
  type: string
  size: number
}

/** In bytes. */
const SLICE = 256 * 1024

/** The pictures that were read last, for all their readers: SQLite reads one whole for any part of it. */
const latest = new Map<string, Uint8Array>()
const mostKept = 4

/**
 * Stores an uploaded picture and gives its name. It goes with the account of its owner; one without
 * an owner, such as an exercise's, stays.
 */
export function saveImage(
  { database }: Context,
  content: Uint8Array | undefined,
  ownerId?: string,
): string {
  if (!content) throw new Refusal('invalid_request', 'The form has no picture.')
  const type = typeOf(content)
  if (!type) throw new Refusal('invalid_extension')
  const name = newName()
  database.run`INSERT INTO images VALUES (${name}, ${ownerId}, ${type}, ${content})`
  return name
}

const newName = () => randomBytes(24).toString('base64url')

/** Ends the address under which others have seen the picture, and gives its new name. */
export function renameImage({ database }: Context, name: string): string {
  const renamed = newName()
  database.run`UPDATE images SET name = ${renamed} WHERE name = ${name}`
  return renamed
}

export function deleteImage({ database }: Context, name: string | null | undefined) {
  database.run`DELETE FROM images WHERE name = ${name}`
}

export function findImage({ database }: Services, name: string): Image | undefined {
  return database.get<Image>`
    SELECT type, octet_length(content) AS size FROM images WHERE name = ${name}`
}

/** Bit by bit, because whoever has the address can ask for it often and read slowly. */
export async function* readImage(services: Services, name: string, { size }: Image) {
  for (let start = 0; start < size; start += SLICE) {
    // A copy: a view would keep the whole picture in memory for as long as its reader takes.
    yield contentOf(services, name).slice(start, start + SLICE)
    // Other requests go first: a fast reader takes slice after slice.
    await setImmediate()
  }
}

function contentOf({ database }: Services, name: string): Uint8Array {
  const content =
    latest.get(name) ?? database.value<Uint8Array>`SELECT content FROM images WHERE name = ${name}`
  if (!content) throw new Error('The picture was deleted while it was read')
  latest.delete(name)
  latest.set(name, content)
  if (latest.size > mostKept) latest.delete(latest.keys().next().value!)
  return content
}

export function imageUrl({ publicUrl }: Services, name: string): string {
  return `${publicUrl}/images/${name}`
}

/** What is kept of the address that the caller got for an upload: others find the backend elsewhere. */
export function ownImagePath({ database, user }: Context, address: string): string {
  const [path, name] = /\/images\/([\w-]+)$/.exec(address) ?? []
  if (!database.get`SELECT 1 FROM images WHERE name = ${name} AND ownerId = ${user.id}`) {
    throw new Refusal('invalid_request', 'Upload the picture first.')
  }
  return path!
}

export function toImageDto(services: Services, name: string): ImageDto
export function toImageDto(
  services: Services,
  name: string | null | undefined,
): ImageDto | undefined
export function toImageDto(services: Services, name: string | null | undefined) {
  if (!name) return undefined
  const uri = imageUrl(services, name)
  return { uri, preview: uri, previewBlur: 0 }
}

/** Told by the first bytes; names and declared types can say anything. */
function typeOf(content: Uint8Array): string | undefined {
  const start = Buffer.from(content.subarray(0, 12)).toString('latin1')
  if (start.startsWith('\xff\xd8\xff')) return 'image/jpeg'
  if (start.startsWith('\x89PNG\r\n\x1a\n')) return 'image/png'
  if (start.startsWith('RIFF') && start.endsWith('WEBP')) return 'image/webp'
  return undefined
}
