/*
 * Fills the Media section of the gallery with a photo field, an attachment preview, a web page and
 * a splash screen. Only the photo field is tied to state here: the chosen photo goes through
 * `setImage` and comes back as `image`. The other specimens get fixed props.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Photo } from '#/platform/photos/types'
import AttachmentPreviewScreen from '../components/media/AttachmentPreviewScreen'
import { ImagePickerComponent } from '../components/media/ImagePickerComponent'
import { SplashScreenWithProgress } from '../components/media/SplashScreenWithProgress'
import { WebViewModalView } from '../components/media/WebViewModalView'
import { picture } from './ImagesSection'
import { type GallerySection, Specimen } from './section'

/**
 * `Media` can be named before its declaration because function declarations are hoisted; a `const`
 * arrow function further down would not be initialised yet.
 */
export const mediaSection: GallerySection = { title: 'Media', Content: Media }

function Media() {
  const [image, setImage] = useState<Photo>()
  return (
    <>
      <Specimen name="photo field">
        <ImagePickerComponent image={image} setImage={setImage} />
      </Specimen>
      <Specimen name="attachment">
        <View style={styles.tallScreen}>
          <AttachmentPreviewScreen route={{ params: { attachment: picture('tan', 'plum') } }} />
        </View>
      </Specimen>
      <Specimen name="web page">
        <View style={styles.screen}>
          <WebViewModalView
            title="Terms"
            uri="data:text/html,<body bgcolor=white><h1>Terms of service"
          />
        </View>
      </Specimen>
      <Specimen name="splash">
        <View style={styles.screen}>
          <SplashScreenWithProgress isDownloading progress={0.4} />
        </View>
      </Specimen>
    </>
  )
}

/**
 * Fixed heights bound the screen-sized components: 400 for the attachment, 160 for the web page
 * and the splash.
 */
const styles = StyleSheet.create({ screen: { height: 160 }, tallScreen: { height: 400 } })
