import { Image, type ImageProps } from 'expo-image'
import { type PropsWithChildren, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { pictureAddress } from '#/services/pictureAddress'

interface BackendImage {
  uri?: string | null
  /** The address of a small version. */
  preview?: string | null
}

type Props = PropsWithChildren<
  Omit<ImageProps, 'source' | 'style' | 'resizeMode' | 'children'> & {
    /** One of the app's own pictures, an address, or an image of the backend. */
    image: number | string | BackendImage
    style?: StyleProp<ViewStyle>
    imageStyle?: StyleProp<ViewStyle>
    resizeMode?: 'cover' | 'contain'
  }
>

/** A picture behind its children. Until it has loaded, its small version stands in, blurred. */
export function ImageWithPreview(props: Props) {
  const { image, style, imageStyle, resizeMode = 'cover', children, ...rest } = props
  const [isLoaded, setLoaded] = useState(false)
  const { uri, preview } = typeof image === 'object' ? image : { uri: image }
  if (!uri) return children
  return (
    <View style={[style, imageStyle, styles.clipped]}>
      {preview && !isLoaded ? (
        <Image
          accessibilityLabel=""
          draggable={false}
          source={pictureAddress(preview)}
          blurRadius={1}
          contentFit={resizeMode}
          style={styles.preview}
        />
      ) : null}
      <Image
        // Screen readers pass over it, unless it is given a label.
        accessibilityLabel=""
        // Or a mouse would drag the picture instead of the list or row around it (Chromium 156).
        draggable={false}
        {...rest}
        source={typeof uri === 'string' ? pictureAddress(uri) : uri}
        contentFit={resizeMode}
        style={StyleSheet.absoluteFill}
        onLoad={() => setLoaded(true)}
      />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  // Blurring makes the edges fade, so they lie outside.
  preview: { position: 'absolute', top: -2, bottom: -2, start: -2, end: -2 },
})
