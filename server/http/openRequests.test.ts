/*
 * Fills one user's share with bare Node responses, without a server, to find where `add` begins to
 * refuse.
 */
import { IncomingMessage, ServerResponse } from 'node:http'
import { Socket } from 'node:net'
import type { FastifyReply, FastifyRequest } from 'fastify'
import { expect, it } from 'vitest'
import { range } from '#/utils/lists'
import { OpenRequests } from './openRequests'

it('locks out nobody whose connections keep breaking off', () => {
  // With no body allowance the room is 32 MiB; at 512 KiB a request, 64 fit and the 65th throws.
  const openRequests = new OpenRequests(0)
  const begin = () => {
    const raw = new ServerResponse(new IncomingMessage(new Socket()))
    const add = () =>
      openRequests.add('ann', { headers: {} } as FastifyRequest, { raw } as FastifyReply)
    return { raw, add }
  }
  for (const _ of range(100)) {
    const { raw, add } = begin()
    raw.destroy()
    add()
  }
  for (const _ of range(64)) begin().add()
  expect(begin().add).toThrow('Too much at once')
})
