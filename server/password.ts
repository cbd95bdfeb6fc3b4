// Gives somebody who has forgotten their password another one. The backend may run meanwhile.
import { createInterface } from 'node:readline/promises'
import { changePassword } from './areas/identity/passwords'
import { openExistingDatabase } from './database/openDatabase'
import { HostProblem, orExplain } from './host/hostProblem'
import { readSettings } from './host/settings'

await orExplain(async () => {
  const [email] = process.argv.slice(2)
  if (!email) throw new HostProblem('Give an e-mail address.')
  const settings = readSettings(process.env)
  // Tells of missing data before somebody types a password in vain. While the database is open, no
  // backend can start.
  openExistingDatabase(settings).close()
  // As an argument it would stay in the shell's history.
  const terminal = createInterface(process.stdin, process.stdout)
  const password = await terminal.question('The new password: ')
  terminal.close()
  const database = openExistingDatabase(settings)
  const isKnown = await changePassword({ database, settings }, { email, password })
  console.log(
    isKnown
      ? `${email} has the new password, and is signed out everywhere.`
      : `Nobody signs in as ${email}.`,
  )
})
