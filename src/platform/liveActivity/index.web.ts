export { liveActivity } from './standIn'
