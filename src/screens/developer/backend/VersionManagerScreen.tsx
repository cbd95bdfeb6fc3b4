/*
 * Lets a developer add and remove the app versions that the backend requires. The three inputs
 * edit one command object, which the button sends through useVersions; the lists below come from
 * the same hook. The hook's actions reject on failure, so each call here ends in reportFailure.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { device } from '#/platform/device'
import { withSpinner } from '#/services/feedback/globalSpinner'
import { reportFailure } from '#/services/feedback/reportFailure'
import { Button, Divider, ScreenScrollView, Spacing, Text } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { useVersions } from './useVersions'
import { VersionInfoComponent } from './VersionInfoComponent'

/**
 * Pairs each command key with its title. The keys have to match the command exactly: it spells
 * miniOSAppVersion, while the records that come back have minIosAppVersion. The const assertion
 * keeps the keys literal, so they can index the command.
 */
const FIELDS = [
  ['currentVersion', 'Current Version'],
  ['minAndroidAppVersion', 'Minimum Android Version'],
  ['miniOSAppVersion', 'Minimum iOS Version'],
] as const

export default function VersionManagerScreen() {
  const { appVersion } = device.build
  const { versions, latest, add, remove } = useVersions()
  // All three fields start at the version of the running app, so sending them untouched makes that
  // version the minimum on both platforms.
  const [command, setCommand] = useState({
    currentVersion: appVersion,
    minAndroidAppVersion: appVersion,
    miniOSAppVersion: appVersion,
  })
  // Catches here because the card calls it from an alert button and does not wait for the promise.
  const onRemove = (version: string) => remove(version).catch(reportFailure)

  return (
    <ScreenScrollView>
      {FIELDS.map(([field, title]) => (
        <Row.Group key={field} title={title}>
          <Row.Input
            autoCorrect={false}
            value={command[field]}
            onChangeText={(text) => setCommand({ ...command, [field]: text })}
          />
        </Row.Group>
      ))}
      <View style={styles.records}>
        <Button
          title="Add new Version Requirements"
          onPress={() => withSpinner(add(command)).catch(reportFailure)}
        />
        <Divider />
        <Text variant="title3">Latest Versions</Text>
        {latest ? (
          <VersionInfoComponent key={latest.createdAt} {...latest} onRemove={onRemove} />
        ) : (
          <Text color="inactive">No latest version.</Text>
        )}
        <Text variant="title3">Versions</Text>
        {versions.map((version) => (
          <VersionInfoComponent
            key={`${version.currentVersion} ${version.createdAt}`}
            {...version}
            onRemove={onRemove}
          />
        ))}
      </View>
    </ScreenScrollView>
  )
}

const styles = StyleSheet.create({ records: { gap: Spacing.Large, padding: Spacing.Horizontal } })
