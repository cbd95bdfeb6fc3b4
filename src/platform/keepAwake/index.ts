export { keepAwake } from './wakeLock'
