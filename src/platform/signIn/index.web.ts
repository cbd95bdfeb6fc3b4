/*
 * Builds the browser's sign-in from the web flow alone, with a pop-up showing its pages.
 */
import { v4 } from 'uuid'
import { redirectUri, visitInPopup } from './popup'
import type { SignIn } from './types'
import { createWebFlow } from './webFlow'

export const signIn: SignIn = createWebFlow({
  redirectUri: redirectUri(),
  newId: () => v4(),
  visit: visitInPopup,
})
