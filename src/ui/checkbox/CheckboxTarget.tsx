/*
 * Builds the native checkbox on `Touchable`, shrunk to nine tenths while pressed; `props` come
 * last and win.
 */
import { StyleSheet } from 'react-native'
import { Touchable } from '../buttons/Touchable'
import type { TargetProps } from './targetProps'

export function CheckboxTarget(props: TargetProps) {
  return <Touchable role="checkbox" pressedStyle={styles.pressed} {...props} />
}

const styles = StyleSheet.create({ pressed: { transform: [{ scale: 0.9 }] } })
