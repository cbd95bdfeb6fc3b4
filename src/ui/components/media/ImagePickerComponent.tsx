/*
 * Shows either a row that adds a photo or the photo itself, which opens a menu to change or remove
 * it. Both ways to a new photo go through `pick`. The photo is kept by the owner, who hears of it
 * through `setImage` and passes it back as `image`.
 */
import { Image } from 'expo-image'
import { StyleSheet } from 'react-native'
import { ImageActions } from '#/auth/imageActions'
import { useLocalize } from '#/localization/LocalizationContext'
import type { Photo } from '#/platform/photos/types'
import { ThemedActionSheet } from '#/services/feedback/actionSheet'
import { OpacityTouchable } from '../../buttons/OpacityTouchable'
import { Radius } from '../../layout/radius'
import { useContentWidth } from '../../layout/readableWidth'
import { Spacing } from '../../layout/spacing'
import { Group } from '../rows/Group'
import { NavigationRow } from '../rows/NavigationRow'
import { openPicker } from './openPicker'

interface Props {
  image?: Photo | null
  /**
   * Gets undefined when the photo is removed.
   */
  setImage: (image: Photo | undefined) => void
}

/** The photo field of a form. */
export function ImagePickerComponent({ image, setImage }: Props) {
  const { t } = useLocalize()
  const height = useContentWidth()

  async function pick() {
    try {
      const { assets } = await openPicker({ aspect: [4, 5] })
      // Without a first asset nothing is set, so the present photo stays.
      if (assets?.[0]) setImage(assets[0])
    } catch (failure) {
      // Nobody awaits `pick`, so a failure that was not caught here would end as an unhandled
      // rejection.
      ImageActions.handleImagePickerError(failure)
    }
  }

  // `destructiveButtonIndex` counts from 0 and means the removal: it has to move along if the
  // options change their order.
  function changeOrRemove() {
    ThemedActionSheet({
      options: [
        { title: t('photo.change_photo'), onPress: pick },
        { title: t('photo.remove_photo'), onPress: () => setImage(undefined) },
      ],
      destructiveButtonIndex: 1,
    })
  }

  if (!image) {
    return (
      <Group>
        <NavigationRow title={t('photo.add_photo')} onPress={pick} />
      </Group>
    )
  }
  return (
    <OpacityTouchable
      aria-label={t('photo.change_photo')}
      style={styles.field}
      onPress={changeOrRemove}
    >
      <Image source={image.uri} style={{ height }} />
    </OpacityTouchable>
  )
}

const styles = StyleSheet.create({
  field: { marginHorizontal: Spacing.Horizontal, borderRadius: Radius.Medium, overflow: 'hidden' },
})
