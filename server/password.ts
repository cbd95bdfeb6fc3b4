// Gives somebody who has forgotten their password another one. The backend may run meanwhile.
import { createInterface } from 'node:readline/promises'
import { hashPassword } from './areas/identity/passwords'
import { Database } from './database/database'
import { dataFiles } from './dataFolder'
import { readSettings } from './settings'

const [email] = process.argv.slice(2)
if (!email) throw new Error('Give an e-mail address.')
// As an argument it would stay in the shell's history.
const terminal = createInterface(process.stdin, process.stdout)
const password = await terminal.question('The new password: ')
terminal.close()
const hash = await hashPassword(password)
const database = new Database(dataFiles(readSettings(process.env).dataDir).database)
const isKnown = database.transaction(
  () => database.run`UPDATE passwords SET hash = ${hash}
    WHERE provider IN ('apple', 'google') AND email = ${email}`,
)
console.log(isKnown ? `${email} has the new password.` : `Nobody signs in as ${email}.`)
