/** Requests wait until the test takes them with `setHost`. */
export { box as dialogs } from './box'
