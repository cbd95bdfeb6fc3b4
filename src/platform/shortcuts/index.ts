/** No well-kept package reaches the system's shortcuts yet. */
export { shortcuts } from './standIn'
