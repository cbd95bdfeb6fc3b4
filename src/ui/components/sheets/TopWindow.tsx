/** Only iOS presents screens above the app's own views. */
export { Fragment as TopWindow } from 'react'
