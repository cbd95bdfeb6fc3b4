/*
 * Sends lines, failures and breadcrumbs through the logging modules into the local crash
 * implementation, then reads back what `localLog` has kept. The cases cover how a line is joined,
 * which secrets are cut out, whom a report names and when tracking lines are printed.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { localLog } from '#/platform/localLog'
import { errorReporter } from './errorReporter'
import { logger } from './logger'
import { sentryUtils } from './sentryUtils'

// Vitest hoists this call above the imports, so the factory has to import the local implementation
// itself.
vi.mock('#/platform/crash', async () => {
  const { localCrash } = await import('../../platform/crash/local')
  return { crash: localCrash }
})

// The log is shared by the tests here, and several of them look at everything recorded.
beforeEach(localLog.clear)

const SECRET = 'c2VjcmV0'

it('joins the values of a line with blanks', () => {
  logger.warn('Conflict. Local id:', 'a1', 'Server id:', 7)
  expect(localLog.recent('breadcrumbs')).toMatchObject([
    { title: 'Conflict. Local id: a1 Server id: 7', details: { level: 'warning' } },
  ])
})

it.each([
  {
    name: 'an address in a line',
    record: () => logger.log('Opened', `https://trenvo.example/invite?token=${SECRET}`),
    kept: 'https://trenvo.example/invite',
  },
  {
    name: 'the header of a failed request',
    record: () => errorReporter.capture(new Error(`Refused: Authorization: Bearer ${SECRET}`)),
    kept: 'Refused',
  },
  {
    name: 'a refresh token in the address of a failed request',
    record: () => errorReporter.capture(new Error(`GET /auth?refreshToken=${SECRET} failed`)),
    kept: 'GET /auth',
  },
  {
    name: 'the parameters of a screen',
    record: () => sentryUtils.addNavBreadcrumb('Chats', 'Chat', { chatId: 'c7', title: SECRET }),
    kept: 'c7',
  },
  {
    name: 'the text of a chat message',
    record: () => sentryUtils.addInfoBreadcrumb('new-message', { id: 'm1', content: SECRET }),
    kept: 'm1',
  },
])('keeps secrets out of reports: $name', ({ record, kept }) => {
  // A record ends up among the breadcrumbs or among the failures, depending on the case, so both
  // are searched. Checking for the kept part as well stops a case from passing because nothing was
  // recorded at all.
  record()
  const recorded = JSON.stringify([localLog.recent('breadcrumbs'), localLog.recent('failures')])
  expect(recorded).toContain(kept)
  expect(recorded).not.toContain(SECRET)
})

it('names the user in reports until the sign-out', () => {
  errorReporter.setAttributes('id-of-ann', { email: 'ann@trenvo.example', ip_address: '10.0.0.7' })
  errorReporter.capture(new Error('signed in'))
  errorReporter.resetAttributes()
  errorReporter.capture(new Error('signed out'))
  // The latest failure comes first, so the one captured after the reset is taken before the one
  // captured while signed in.
  const [after, before] = localLog.recent('failures').map((entry) => JSON.stringify(entry))
  expect(before).toContain('id-of-ann')
  expect(before).toContain('ann@')
  expect(after).not.toMatch(/id-of-ann|ann@|10\.0/)
})

it('prints tracking lines only when the build asks for them, and without secrets', async () => {
  const print = vi.spyOn(console, 'log').mockImplementation(() => {})
  logger.tracking('ignored')
  vi.stubEnv('EXPO_PUBLIC_CONSOLE_EVENT_TRACKING', 'false')
  // The imported logger has already read its configuration. Emptying the module cache makes the
  // next import evaluate both anew, under the stubbed environment.
  vi.resetModules()
  const { logger: switchedOn } = await import('./logger')
  switchedOn.tracking('opened', { id: 'a1', token: SECRET })
  // Exactly one call is expected, which also proves that the earlier 'ignored' line was not
  // printed. The token is gone from the object, while the id stays.
  expect(print.mock.calls).toEqual([[expect.stringContaining('📈📈'), 'opened', { id: 'a1' }]])
})
