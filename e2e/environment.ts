const { APP_URL, PORT, ADMINISTRATOR_PASSWORD } = process.env

/** With APP_URL the tests use a server that runs already, and build and start nothing. */
export const startsOwnServer = !APP_URL
export const port = PORT || '4100'
export const appUrl = APP_URL?.replace(/\/$/, '') || `http://localhost:${port}`

export const PASSWORD = 'a password for tests'

export const administrator = {
  email: 'admin@trenvo.example',
  password: ADMINISTRATOR_PASSWORD || PASSWORD,
}
