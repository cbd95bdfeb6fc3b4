// Written by `npm run generate` from the contract. Change it there.
import { BaseAPI } from '../runtime/baseApi'
import { type Json, listOf } from '../runtime/json'
import { JSONApiResponse, VoidApiResponse } from '../runtime/responses'
import type { OSType } from './account'

/** The first contact of an installed app. */
export interface MetadataCommand {
  deviceInfo: DeviceInfoCommand
  branchParams?: BranchParamsCommand | null
}

export function MetadataCommandFromJSON(json: Json): MetadataCommand {
  if (json === null || json === undefined) return json
  return {
    deviceInfo: DeviceInfoCommandFromJSON(json.deviceInfo),
    branchParams: BranchParamsCommandFromJSON(json.branchParams ?? undefined),
  }
}

export function MetadataCommandFromJSONTyped(json: Json, _ignored: boolean): MetadataCommand {
  return MetadataCommandFromJSON(json)
}

export function MetadataCommandToJSON(value?: MetadataCommand | null): Json {
  if (value === null || value === undefined) return value
  return {
    deviceInfo: DeviceInfoCommandToJSON(value.deviceInfo),
    branchParams: BranchParamsCommandToJSON(value.branchParams),
  }
}

export interface DeviceInfoCommand {
  /** Identifies the device in all commands. */
  uniqueId?: string | null
  deviceName?: string | null
  deviceType?: string | null
  device?: string | null
  deviceId?: string | null
  ipAddress?: string | null
  totalMemory?: number | null
  totalDiskCapacity?: number | null
  manufacturer?: string | null
  /** Of the app. */
  version?: string | null
  model?: string | null
  /** Reserved; the app leaves it out. */
  userId?: string | null
}

export function DeviceInfoCommandFromJSON(json: Json): DeviceInfoCommand {
  if (json === null || json === undefined) return json
  return {
    uniqueId: json.uniqueId ?? undefined,
    deviceName: json.deviceName ?? undefined,
    deviceType: json.deviceType ?? undefined,
    device: json.device ?? undefined,
    deviceId: json.deviceId ?? undefined,
    ipAddress: json.ipAddress ?? undefined,
    totalMemory: json.totalMemory ?? undefined,
    totalDiskCapacity: json.totalDiskCapacity ?? undefined,
    manufacturer: json.manufacturer ?? undefined,
    version: json.version ?? undefined,
    model: json.model ?? undefined,
    userId: json.userId ?? undefined,
  }
}

export function DeviceInfoCommandFromJSONTyped(json: Json, _ignored: boolean): DeviceInfoCommand {
  return DeviceInfoCommandFromJSON(json)
}

export function DeviceInfoCommandToJSON(value?: DeviceInfoCommand | null): Json {
  if (value === null || value === undefined) return value
  return {
    uniqueId: value.uniqueId,
    deviceName: value.deviceName,
    deviceType: value.deviceType,
    device: value.device,
    deviceId: value.deviceId,
    ipAddress: value.ipAddress,
    totalMemory: value.totalMemory,
    totalDiskCapacity: value.totalDiskCapacity,
    manufacturer: value.manufacturer,
    version: value.version,
    model: value.model,
    userId: value.userId,
  }
}

/** The link that opened the app, as the attribution service described it. */
export interface BranchParamsCommand {
  uniqueId: string
  id?: unknown
  channel?: unknown
  feature?: unknown
  tags?: unknown
  campaign?: unknown
  stage?: unknown
  creationSource?: unknown
  referringLink?: unknown
  matchGuaranteed?: unknown
  referrer?: unknown
  phoneNumber?: unknown
  isFirstSession?: unknown
  clickedBranchLink?: unknown
  clickTimestamp?: unknown
  url?: unknown
  rnCachedInitialEvent?: unknown
  /** All other parameters of the link, as JSON text. */
  additionalData?: string | null
}

export function BranchParamsCommandFromJSON(json: Json): BranchParamsCommand {
  if (json === null || json === undefined) return json
  return {
    uniqueId: json.uniqueId,
    id: json.id ?? undefined,
    channel: json.channel ?? undefined,
    feature: json.feature ?? undefined,
    tags: json.tags ?? undefined,
    campaign: json.campaign ?? undefined,
    stage: json.stage ?? undefined,
    creationSource: json.creationSource ?? undefined,
    referringLink: json.referringLink ?? undefined,
    matchGuaranteed: json.matchGuaranteed ?? undefined,
    referrer: json.referrer ?? undefined,
    phoneNumber: json.phoneNumber ?? undefined,
    isFirstSession: json.isFirstSession ?? undefined,
    clickedBranchLink: json.clickedBranchLink ?? undefined,
    clickTimestamp: json.clickTimestamp ?? undefined,
    url: json.url ?? undefined,
    rnCachedInitialEvent: json.rnCachedInitialEvent ?? undefined,
    additionalData: json.additionalData ?? undefined,
  }
}

export function BranchParamsCommandFromJSONTyped(
  json: Json,
  _ignored: boolean,
): BranchParamsCommand {
  return BranchParamsCommandFromJSON(json)
}

export function BranchParamsCommandToJSON(value?: BranchParamsCommand | null): Json {
  if (value === null || value === undefined) return value
  return {
    uniqueId: value.uniqueId,
    id: value.id,
    channel: value.channel,
    feature: value.feature,
    tags: value.tags,
    campaign: value.campaign,
    stage: value.stage,
    creationSource: value.creationSource,
    referringLink: value.referringLink,
    matchGuaranteed: value.matchGuaranteed,
    referrer: value.referrer,
    phoneNumber: value.phoneNumber,
    isFirstSession: value.isFirstSession,
    clickedBranchLink: value.clickedBranchLink,
    clickTimestamp: value.clickTimestamp,
    url: value.url,
    rnCachedInitialEvent: value.rnCachedInitialEvent,
    additionalData: value.additionalData,
  }
}

export interface AssignUserCommand {
  uniqueId: string
  /** Reserved; the caller counts. */
  userId?: string | null
}

export function AssignUserCommandFromJSON(json: Json): AssignUserCommand {
  if (json === null || json === undefined) return json
  return {
    uniqueId: json.uniqueId,
    userId: json.userId ?? undefined,
  }
}

export function AssignUserCommandFromJSONTyped(json: Json, _ignored: boolean): AssignUserCommand {
  return AssignUserCommandFromJSON(json)
}

export function AssignUserCommandToJSON(value?: AssignUserCommand | null): Json {
  if (value === null || value === undefined) return value
  return {
    uniqueId: value.uniqueId,
    userId: value.userId,
  }
}

export interface UpdateDeviceInfoCommand {
  appVersion: string
  osType: OSType
  /** A two-letter code. */
  country: string
}

export function UpdateDeviceInfoCommandFromJSON(json: Json): UpdateDeviceInfoCommand {
  if (json === null || json === undefined) return json
  return {
    appVersion: json.appVersion,
    osType: json.osType,
    country: json.country,
  }
}

export function UpdateDeviceInfoCommandFromJSONTyped(
  json: Json,
  _ignored: boolean,
): UpdateDeviceInfoCommand {
  return UpdateDeviceInfoCommandFromJSON(json)
}

export function UpdateDeviceInfoCommandToJSON(value?: UpdateDeviceInfoCommand | null): Json {
  if (value === null || value === undefined) return value
  return {
    appVersion: value.appVersion,
    osType: value.osType,
    country: value.country,
  }
}

/** The versions below which the app asks for an update. */
export interface VersionInfoDto {
  /** Identifies the record. */
  currentVersion: string
  minAndroidAppVersion: string
  /** miniOSAppVersion in the commands. */
  minIosAppVersion: string
  createdAt: number
  updatedAt: number
}

export function VersionInfoDtoFromJSON(json: Json): VersionInfoDto {
  if (json === null || json === undefined) return json
  return {
    currentVersion: json.currentVersion,
    minAndroidAppVersion: json.minAndroidAppVersion,
    minIosAppVersion: json.minIosAppVersion,
    createdAt: json.createdAt,
    updatedAt: json.updatedAt,
  }
}

export function VersionInfoDtoFromJSONTyped(json: Json, _ignored: boolean): VersionInfoDto {
  return VersionInfoDtoFromJSON(json)
}

export function VersionInfoDtoToJSON(value?: VersionInfoDto | null): Json {
  if (value === null || value === undefined) return value
  return {
    currentVersion: value.currentVersion,
    minAndroidAppVersion: value.minAndroidAppVersion,
    minIosAppVersion: value.minIosAppVersion,
    createdAt: value.createdAt,
    updatedAt: value.updatedAt,
  }
}

export interface CreateVersionInfoCommand {
  currentVersion?: string | null
  minAndroidAppVersion?: string | null
  /** minIosAppVersion in VersionInfoDto. */
  miniOSAppVersion?: string | null
}

export function CreateVersionInfoCommandFromJSON(json: Json): CreateVersionInfoCommand {
  if (json === null || json === undefined) return json
  return {
    currentVersion: json.currentVersion ?? undefined,
    minAndroidAppVersion: json.minAndroidAppVersion ?? undefined,
    miniOSAppVersion: json.miniOSAppVersion ?? undefined,
  }
}

export function CreateVersionInfoCommandFromJSONTyped(
  json: Json,
  _ignored: boolean,
): CreateVersionInfoCommand {
  return CreateVersionInfoCommandFromJSON(json)
}

export function CreateVersionInfoCommandToJSON(value?: CreateVersionInfoCommand | null): Json {
  if (value === null || value === undefined) return value
  return {
    currentVersion: value.currentVersion,
    minAndroidAppVersion: value.minAndroidAppVersion,
    miniOSAppVersion: value.miniOSAppVersion,
  }
}

export interface UpdateVersionInfoCommand {
  currentVersion?: string | null
  minAndroidAppVersion?: string | null
  /** minIosAppVersion in VersionInfoDto. */
  miniOSAppVersion?: string | null
}

export function UpdateVersionInfoCommandFromJSON(json: Json): UpdateVersionInfoCommand {
  if (json === null || json === undefined) return json
  return {
    currentVersion: json.currentVersion ?? undefined,
    minAndroidAppVersion: json.minAndroidAppVersion ?? undefined,
    miniOSAppVersion: json.miniOSAppVersion ?? undefined,
  }
}

export function UpdateVersionInfoCommandFromJSONTyped(
  json: Json,
  _ignored: boolean,
): UpdateVersionInfoCommand {
  return UpdateVersionInfoCommandFromJSON(json)
}

export function UpdateVersionInfoCommandToJSON(value?: UpdateVersionInfoCommand | null): Json {
  if (value === null || value === undefined) return value
  return {
    currentVersion: value.currentVersion,
    minAndroidAppVersion: value.minAndroidAppVersion,
    miniOSAppVersion: value.miniOSAppVersion,
  }
}

export interface DeleteVersionInfoCommand {
  currentVersion?: string | null
}

export function DeleteVersionInfoCommandFromJSON(json: Json): DeleteVersionInfoCommand {
  if (json === null || json === undefined) return json
  return {
    currentVersion: json.currentVersion ?? undefined,
  }
}

export function DeleteVersionInfoCommandFromJSONTyped(
  json: Json,
  _ignored: boolean,
): DeleteVersionInfoCommand {
  return DeleteVersionInfoCommandFromJSON(json)
}

export function DeleteVersionInfoCommandToJSON(value?: DeleteVersionInfoCommand | null): Json {
  if (value === null || value === undefined) return value
  return {
    currentVersion: value.currentVersion,
  }
}

/** The installed app, before and after someone signs in */
export class DeviceInfoApi extends BaseAPI {
  /** Registers the device. */
  async deviceInfoPost(metadataCommand: MetadataCommand): Promise<void> {
    return (await this.deviceInfoPostRaw({ metadataCommand })).value()
  }

  async deviceInfoPostRaw(args: { metadataCommand: MetadataCommand }) {
    const response = await this.send({
      name: 'deviceInfoPost',
      method: 'POST',
      path: '/device/info',
      required: { metadataCommand: args.metadataCommand },
      json: MetadataCommandToJSON(args.metadataCommand),
      withoutToken: true,
    })
    return new VoidApiResponse(response)
  }

  /** Ties a registered device to the caller. */
  async deviceInfoPut(assignUserCommand: AssignUserCommand): Promise<void> {
    return (await this.deviceInfoPutRaw({ assignUserCommand })).value()
  }

  async deviceInfoPutRaw(args: { assignUserCommand: AssignUserCommand }) {
    const response = await this.send({
      name: 'deviceInfoPut',
      method: 'PUT',
      path: '/device/info',
      required: { assignUserCommand: args.assignUserCommand },
      json: AssignUserCommandToJSON(args.assignUserCommand),
    })
    return new VoidApiResponse(response)
  }
}

/** The app version in use */
export class InfoApi extends BaseAPI {
  /** Reports the app version, system and country in use. */
  async infoDeviceInfoPost(updateDeviceInfoCommand: UpdateDeviceInfoCommand): Promise<void> {
    return (await this.infoDeviceInfoPostRaw({ updateDeviceInfoCommand })).value()
  }

  async infoDeviceInfoPostRaw(args: { updateDeviceInfoCommand: UpdateDeviceInfoCommand }) {
    const response = await this.send({
      name: 'infoDeviceInfoPost',
      method: 'POST',
      path: '/Info/deviceInfo',
      required: { updateDeviceInfoCommand: args.updateDeviceInfoCommand },
      json: UpdateDeviceInfoCommandToJSON(args.updateDeviceInfoCommand),
    })
    return new VoidApiResponse(response)
  }
}

/** The oldest app versions that the backend accepts */
export class VersionInfoApi extends BaseAPI {
  /** All version records, newest first. */
  async versionInfoGet(): Promise<VersionInfoDto[]> {
    return (await this.versionInfoGetRaw()).value()
  }

  async versionInfoGetRaw() {
    const response = await this.send({
      name: 'versionInfoGet',
      method: 'GET',
      path: '/VersionInfo',
    })
    return new JSONApiResponse<VersionInfoDto[]>(response, listOf(VersionInfoDtoFromJSON))
  }

  /** Adds a version record. */
  async versionInfoPost(
    createVersionInfoCommand: CreateVersionInfoCommand,
  ): Promise<VersionInfoDto> {
    return (await this.versionInfoPostRaw({ createVersionInfoCommand })).value()
  }

  async versionInfoPostRaw(args: { createVersionInfoCommand: CreateVersionInfoCommand }) {
    const response = await this.send({
      name: 'versionInfoPost',
      method: 'POST',
      path: '/VersionInfo',
      required: { createVersionInfoCommand: args.createVersionInfoCommand },
      json: CreateVersionInfoCommandToJSON(args.createVersionInfoCommand),
    })
    return new JSONApiResponse<VersionInfoDto>(response, VersionInfoDtoFromJSON)
  }

  /** Changes the record of a version. */
  async versionInfoPut(
    updateVersionInfoCommand: UpdateVersionInfoCommand,
  ): Promise<VersionInfoDto> {
    return (await this.versionInfoPutRaw({ updateVersionInfoCommand })).value()
  }

  async versionInfoPutRaw(args: { updateVersionInfoCommand: UpdateVersionInfoCommand }) {
    const response = await this.send({
      name: 'versionInfoPut',
      method: 'PUT',
      path: '/VersionInfo',
      required: { updateVersionInfoCommand: args.updateVersionInfoCommand },
      json: UpdateVersionInfoCommandToJSON(args.updateVersionInfoCommand),
    })
    return new JSONApiResponse<VersionInfoDto>(response, VersionInfoDtoFromJSON)
  }

  /** Deletes the record of a version. */
  async versionInfoDelete(deleteVersionInfoCommand: DeleteVersionInfoCommand): Promise<void> {
    return (await this.versionInfoDeleteRaw({ deleteVersionInfoCommand })).value()
  }

  async versionInfoDeleteRaw(args: { deleteVersionInfoCommand: DeleteVersionInfoCommand }) {
    const response = await this.send({
      name: 'versionInfoDelete',
      method: 'DELETE',
      path: '/VersionInfo',
      required: { deleteVersionInfoCommand: args.deleteVersionInfoCommand },
      json: DeleteVersionInfoCommandToJSON(args.deleteVersionInfoCommand),
    })
    return new VoidApiResponse(response)
  }

  /** The newest version record, or null. */
  async versionInfoLatestGet(): Promise<VersionInfoDto | null> {
    return (await this.versionInfoLatestGetRaw()).value()
  }

  async versionInfoLatestGetRaw() {
    const response = await this.send({
      name: 'versionInfoLatestGet',
      method: 'GET',
      path: '/VersionInfo/latest',
    })
    return new JSONApiResponse<VersionInfoDto | null>(response, VersionInfoDtoFromJSON)
  }
}

/** The device's advertising identifier */
export class PrivacyApi extends BaseAPI {
  /** Stores the device's advertising identifier. */
  async privacyMaidPut(maid: string): Promise<void> {
    return (await this.privacyMaidPutRaw({ maid })).value()
  }

  async privacyMaidPutRaw(args: { maid: string }) {
    const response = await this.send({
      name: 'privacyMaidPut',
      method: 'PUT',
      path: '/privacy/maid',
      required: { maid: args.maid },
      query: { maid: args.maid },
    })
    return new VoidApiResponse(response)
  }
}
