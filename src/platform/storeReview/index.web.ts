export { storeReview } from './standIn'
