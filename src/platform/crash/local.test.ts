/*
 * Checks what a captured HTTP response leaves in the local log.
 */
import { expect, it } from 'vitest'
import { localLog } from '../localLog'
import { localCrash } from './local'

it('takes the code from a failed response and leaves its body to the caller', async () => {
  const response = Response.json({ code: 'chat_not_found', message: 'Hi Ann' }, { status: 404 })
  localCrash.capture(response)

  // Polled, because the code comes from the body, which is read asynchronously.
  await expect.poll(() => localLog.recent('failures')).toHaveLength(1)
  expect(localLog.recent('failures')[0]?.details).toEqual({
    path: '',
    status: 404,
    code: 'chat_not_found',
  })
  // A body can be read only once, so this would reject if capture had used it up.
  expect(await response.json()).toMatchObject({ message: 'Hi Ann' })
})
