export { box as dialogs } from './box'
