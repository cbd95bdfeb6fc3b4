export { mail } from './standIn'
