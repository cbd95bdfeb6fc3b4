/** No service delivers updates yet: new versions come through the stores. */
export { updates } from './standIn'
