export { realtime } from './pusher'
