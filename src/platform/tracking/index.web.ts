export { tracking } from './standIn'
