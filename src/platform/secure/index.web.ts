export { secure } from './memory'
