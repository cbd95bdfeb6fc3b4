export { chatCompletions as ai } from './chatCompletions'
