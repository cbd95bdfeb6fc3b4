/*
 * Lists facts about the device and the build at the foot of the developer menu. Build facts are
 * read synchronously during render, whereas the device name, manufacturer and IP arrive from a
 * promise and fill in on a later render.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { device } from '#/platform/device'
import type { DeviceInfo } from '#/platform/device/types'
import { EnvConfig } from '#/services/config'
import { Consts } from '#/services/constants'
import { errorReporter } from '#/services/logging/errorReporter'
import { useCodePushMetadata } from '#/services/useCodePushMetadata'
import { Divider, Spacing, Text } from '#/ui'
import manifest from '../../../../package.json'
import { Fact } from '../Fact'

/**
 * Shared by the version facts below the divider, so they keep one look.
 */
const muted = { variant: 'footnote', color: 'inactive' } as const

export function DeviceInfoFooter() {
  const { applicationId, systemName, systemVersion, model } = device.build
  const { appVersion, buildNumber, hermes } = device.build
  const update = useCodePushMetadata()
  const [info, setInfo] = useState<DeviceInfo>()

  useEffect(() => {
    // Loaded once per mount. A failure is only recorded: info stays undefined and its rows go on
    // reading unknown.
    device.info().then(setInfo, errorReporter.capture)
  }, [])

  // The keys serve as both labels and React keys, and their order here is the order on screen. An
  // undefined or empty value is shown as unknown. The API entry drops a leading http or https
  // scheme and keeps the rest.
  const facts = {
    'Bundle ID': applicationId,
    API: EnvConfig.API_URL.replace(/^https?:\/\//, ''),
    OS: `${systemName} ${systemVersion}`,
    Device: info?.deviceName,
    Model: model,
    Manufacturer: info?.manufacturer,
    IP: info?.ipAddress,
  }

  return (
    <View style={styles.footer}>
      <Text variant="headline">Device Info</Text>
      {Object.entries(facts).map(([label, value]) => (
        <Text key={label} variant="footnote" selectable>
          {label}: {value || 'unknown'}
        </Text>
      ))}
      <Divider spacing={Spacing.Base} />
      <Fact {...muted} label={Consts.appName} value={`v${appVersion} (${buildNumber})`} />
      {update && <Fact {...muted} label="CodePush" value={update.label} />}
      <ReactNativeVersion />
      <Fact {...muted} label="Hermes" value={hermes ? 'Enabled' : 'Disabled'} />
    </View>
  )
}

function ReactNativeVersion() {
  // Reads the version as package.json spells it, so a range would be shown as a range.
  return <Fact {...muted} label="React Native" value={manifest.dependencies['react-native']} />
}

const styles = StyleSheet.create({
  footer: { gap: 2, paddingVertical: Spacing.Large, paddingHorizontal: Spacing.Horizontal },
})
