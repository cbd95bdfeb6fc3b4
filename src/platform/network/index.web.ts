export { network } from './probe'
