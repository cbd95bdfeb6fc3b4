/*
 * Shows each variant of the typography table in its own style, labelled with its key; new variants
 * appear unprompted.
 */
import { Text } from '../text/Text'
import { type TextVariant, typography } from '../text/typography'
import type { GallerySection } from './section'

export const textSection: GallerySection = {
  title: 'Text',
  Content: () =>
    (Object.keys(typography) as TextVariant[]).map((variant) => (
      <Text key={variant} variant={variant}>
        {variant}
      </Text>
    )),
}
