/** A reload brings the newest page. */
export { updates } from './standIn'
