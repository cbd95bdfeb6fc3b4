import { View } from 'react-native'

/** The cell of every `FlashList`. Only browsers need more than a plain one. */
export const ListCell = View
export const InvertedListCell = View
