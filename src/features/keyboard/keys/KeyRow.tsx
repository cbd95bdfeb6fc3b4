/*
 * Lays out keys in a row and fills the gaps where one is left out.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { KEY_HEIGHT, KEY_MARGIN } from '../measures'
import { keyboardStyles } from './keyStyles'

/** Its keys share the width equally. */
export function KeyRow({ children, testID }: PropsWithChildren<{ testID?: string }>) {
  return (
    <View style={styles.row} testID={testID}>
      {children}
    </View>
  )
}

/** Keeps the place of a key. */
export function Blank({ height = KEY_HEIGHT }: { height?: number }) {
  // A key's margins belong to its face, which a Blank lacks, so they are added here: 40 + 2 * 3 =
  // 46.
  return <View style={[keyboardStyles.slot, { height: height + 2 * KEY_MARGIN }]} />
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
})
