import { getRandomValues, randomUUID } from 'expo-crypto'

// React Native 0.88 has no `crypto`, which whatever makes identifiers expects.
globalThis.crypto ??= { getRandomValues, randomUUID } as Crypto
