import { getRandomValues, randomUUID } from 'expo-crypto'

// React Native has no `crypto`, which whatever makes identifiers expects.
globalThis.crypto ??= { getRandomValues, randomUUID } as Crypto
