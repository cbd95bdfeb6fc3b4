/*
 * Ties each kind of haptic to a call of Expo's module, wrapped in a function so that nothing plays
 * before it is asked for. The record can be changed, and the entries hand failures on as rejected
 * promises, which the caller must catch.
 */
import {
  ImpactFeedbackStyle,
  impactAsync,
  NotificationFeedbackType,
  notificationAsync,
  selectionAsync,
} from 'expo-haptics'
import type { HapticKind } from './types'

export const feedback: Record<HapticKind, () => Promise<void>> = {
  impactLight: () => impactAsync(ImpactFeedbackStyle.Light),
  impactMedium: () => impactAsync(ImpactFeedbackStyle.Medium),
  impactHeavy: () => impactAsync(ImpactFeedbackStyle.Heavy),
  keyboardTap: () => impactAsync(ImpactFeedbackStyle.Soft),
  selection: selectionAsync,
  effectTick: selectionAsync,
  notificationSuccess: () => notificationAsync(NotificationFeedbackType.Success),
  notificationError: () => notificationAsync(NotificationFeedbackType.Error),
  notificationWarning: () => notificationAsync(NotificationFeedbackType.Warning),
}
