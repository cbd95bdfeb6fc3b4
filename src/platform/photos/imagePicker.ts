import {
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker'
import type { Photos } from './types'

export const photos: Photos = {
  async pick({ selectionLimit = 1, ...options }) {
    const { assets } = await launchImageLibraryAsync({
      ...options,
      selectionLimit,
      // At full quality a phone's photo can be larger than the backend takes.
      quality: 0.8,
      allowsMultipleSelection: selectionLimit > 1,
      // Otherwise an iPhone hands over HEIC, which browsers cannot show (expo-image-picker 58).
      preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    })
    // A browser's file dialog knows no limit.
    return { assets: assets?.slice(0, selectionLimit) ?? null }
  },
}
