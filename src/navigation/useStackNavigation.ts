import { useNavigation } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import type { RouteParams } from './params/all'

export type StackNavigation = NativeStackNavigationProp<RouteParams>

/** The handle of the screen around. Unlike `Navigation` it stays inside a detail pane. */
export const useStackNavigation = () => useNavigation<StackNavigation>()
