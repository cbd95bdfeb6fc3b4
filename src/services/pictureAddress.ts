import { EnvConfig } from './config'

/**
 * Where this device finds a picture of the backend: news name no host, and what was stored earlier
 * may name that of somebody else. Any other address stays as it is.
 */
export const pictureAddress = (address: string) =>
  address.replace(/^.*(?=\/images\/[\w-]{32}$)/, EnvConfig.API_URL)
