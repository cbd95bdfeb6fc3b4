// The whole product from one process: the web app, built when it has changed, and its backend.
import { startBackend } from '../server/backend'
import { dataFiles } from '../server/host/dataFolder'
import { orExplain } from '../server/host/hostProblem'
import { requireFreePort } from '../server/host/port'
import { readSettings } from '../server/host/settings'
import { administrator, coach } from '../server/startingData/accounts'
import { lifter } from '../server/startingData/sample/people'
import { buildWebApp, isUpToDate, webBuild } from './webApp/build'

/**
 * `WEB_BUILD` comes last, so that the backend serves the very folder that is checked and built
 * here, even if the variable is unset or empty.
 */
const settings = readSettings({ ...process.env, WEB_BUILD: webBuild })
const people = [...(settings.withSamplePeople ? [lifter] : []), coach, administrator]

await orExplain(async () => {
  // Done before the build, so that a port in use is reported at once and not after minutes of
  // waiting.
  if (!isUpToDate(webBuild)) {
    // The backend that listens there may serve the present build.
    await requireFreePort(settings)
    console.log('Building the web app. That takes a minute or two, once after each change.')
    await buildWebApp(webBuild)
  }
  const backend = await startBackend(settings, { log() {} })
  // With `once`, a second signal of the same kind meets Node's default and ends the process, even
  // if stopping hangs.
  for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, () => backend.stop())
  // Shows where the passwords are kept, not the passwords themselves.
  console.log(`
Trenvo is at ${settings.publicUrl ?? backend.url}

Choose Google to sign in: the backend's own page stands in for it. ${settings.isRegistrationOpen ? 'Register there, or be' : 'Be'} one of
${people.map(({ email }) => email).join(', ')}.
Their first passwords are in ${dataFiles(settings.dataDir).secrets}, unless settings gave them.
For another one: npm run backend:password -- ${administrator.email}`)
})
