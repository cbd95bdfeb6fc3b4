export { quickActions } from './standIn'
