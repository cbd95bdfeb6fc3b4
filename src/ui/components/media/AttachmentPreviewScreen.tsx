/*
 * Shows the picture that the route names across the width of a scrolling page. It is 200 high
 * until it has loaded, then as high as its proportions ask for.
 */
import { StyleSheet } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { BlurScrollView } from '../../headers/BlurScrollView'
import { Radius } from '../../layout/radius'
import { ScalableImage } from './ScalableImage'

export interface AttachmentPreviewParams {
  /** The picture's address. */
  attachment: string
}

/** A picture of a chat, as large as the screen allows. */
export default function AttachmentPreviewScreen({
  route,
}: {
  route: { params: AttachmentPreviewParams }
}) {
  const { t } = useLocalize()
  return (
    <BlurScrollView contentContainerStyle={styles.page}>
      <ScalableImage
        source={route.params.attachment}
        accessibilityLabel={t('messages.chat.picture')}
        placeholderHeight={200}
        style={styles.image}
      />
    </BlurScrollView>
  )
}

/**
 * With `flexGrow` the page fills at least the scroll view, so a low picture stands in the middle
 * and a tall one can still scroll.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 25 },
  image: { width: '100%', borderRadius: Radius.Medium },
})
