export { localAttribution as attribution } from './local'
