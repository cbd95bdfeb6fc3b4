export { shortcuts } from './standIn'
