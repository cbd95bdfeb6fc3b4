export { health } from './standIn'
