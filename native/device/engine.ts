// Makes Node's globals a phone's: what Hermes lacks goes, and React Native brings its own.
import { jest } from '@jest/globals'

const { WebSocket } = globalThis
jest.requireActual('react-native/Libraries/Core/setUpXHR')
// React Native's own is little more than its native module.
Object.defineProperty(globalThis, 'WebSocket', { value: WebSocket, writable: true })
Object.defineProperty(globalThis, 'navigator', { value: { product: 'ReactNative' } })

const webOnly = ['crypto', 'BroadcastChannel', 'localStorage', 'sessionStorage']
const notInHermes = ['DisplayNames', 'ListFormat', 'PluralRules', 'RelativeTimeFormat', 'Segmenter']
for (const name of webOnly) Reflect.deleteProperty(globalThis, name)
for (const name of notInHermes) Reflect.deleteProperty(Intl, name)
// Nothing tells that Hermes has it, and without it a call would end the app.
Reflect.deleteProperty(Array.prototype, 'toSorted')

// A phone has a `window`, and answers these with `undefined`, which nobody would notice.
for (const name of ['innerWidth', 'innerHeight', 'scrollX', 'scrollY', 'devicePixelRatio']) {
  Object.defineProperty(globalThis, name, {
    get: () => console.error(new Error(`A phone has no window.${name}`)),
  })
}
