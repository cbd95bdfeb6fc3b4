export { photos } from './imagePicker'
