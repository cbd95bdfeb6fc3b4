/*
 * Checks that a picture's path gets the API address, whatever host it named, and that a blob
 * address stays.
 */
import { expect, it } from 'vitest'
import { EnvConfig } from './config'
import { pictureAddress } from './pictureAddress'

/**
 * Four characters repeated eight times make the 32 that the pattern demands.
 */
const path = `/images/${'a-_9'.repeat(8)}`

it.each([
  [path, EnvConfig.API_URL + path],
  [`http://192.168.1.20:4000${path}`, EnvConfig.API_URL + path],
  ['blob:http://localhost/1', 'blob:http://localhost/1'],
])('finds %s at %s', (address, found) => expect(pictureAddress(address)).toBe(found))
