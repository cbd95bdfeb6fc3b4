export { localRemoteConfig as remoteConfig } from './local'
