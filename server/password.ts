// Gives somebody who has forgotten their password another one. The backend may run meanwhile.
import { hashPassword } from './areas/identity/passwords'
import { Database } from './database/database'
import { dataFiles } from './dataFolder'
import { readSettings } from './settings'

const [email, password] = process.argv.slice(2)
if (!email || !password) throw new Error('Give an e-mail address and the new password.')
const hash = await hashPassword(password)
const database = new Database(dataFiles(readSettings(process.env).dataDir).database)
const isKnown = database.transaction(
  () => database.run`UPDATE passwords SET hash = ${hash} WHERE email = ${email}`,
)
console.log(isKnown ? `${email} has the new password.` : `Nobody signs in as ${email}.`)
