export { localAnalytics as analytics } from './local'
