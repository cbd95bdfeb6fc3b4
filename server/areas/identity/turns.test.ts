/*
 * Checks that Turns is fair between callers and limits each line.
 */
import { expect, it } from 'vitest'
import { range } from '#/utils/lists'
import { Turns } from './turns'

it('serves others beside a flood, of which it holds only so much', async () => {
  const turns = new Turns()
  const served: string[] = []
  const enter = async (caller: string) => turns.take(caller, async () => void served.push(caller))
  // The first starts at once, 50 wait, and the other 9 of the 60 are refused.
  const flood = Promise.allSettled(range(60).map(() => enter('flood')))
  await enter('member')
  expect(served.length).toBeLessThan(5)
  const refused = (await flood).filter(({ status }) => status === 'rejected')
  expect(refused).toHaveLength(9)
})
