import Constants from 'expo-constants'

// In a file of its own: the bundler runs a default import at once, and this one at a cost.
export const browserName = () => Constants.deviceName
