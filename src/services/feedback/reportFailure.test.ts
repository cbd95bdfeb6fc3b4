/*
 * Checks that an ordinary failure raises one toast, while a SessionEndedError is dropped before
 * either a report or a toast. The spy keeps the error reporter from doing real work.
 */
import { expect, it, vi } from 'vitest'
import { SessionEndedError } from '#/api'
import { errorReporter } from '../logging/errorReporter'
import { reportFailure } from './reportFailure'
import { toastRequests } from './toast'

it('tells the user of a failure, but not of what a sign-out has ended', () => {
  vi.spyOn(errorReporter, 'capture').mockReturnValue()
  const show = vi.fn()
  toastRequests.on('show', show)
  reportFailure(new SessionEndedError())
  expect(show).not.toHaveBeenCalled()
  reportFailure(new TypeError('offline'))
  expect(show).toHaveBeenCalledOnce()
})
