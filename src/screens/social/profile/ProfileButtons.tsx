/*
 * Lays buttons out in a row under a profile's header, each as wide as the next.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button, Spacing } from '#/ui'

/**
 * Exported for buttons that aren't a ProfileButton but stand in the same row.
 */
export const EQUAL_SHARE = { flex: 1 }

export const ProfileButtons = ({ children }: PropsWithChildren) => (
  <View style={styles.row}>{children}</View>
)

export const ProfileButton = (props: { title: string; onPress(): void }) => (
  <Button {...props} size="small" color="secondary" style={EQUAL_SHARE} />
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.Base, margin: Spacing.Horizontal },
})
