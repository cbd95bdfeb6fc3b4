import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { Spacing } from '../layout/spacing'
import { Text } from '../text/Text'

/** A group of pieces on the gallery page. */
export interface GallerySection {
  title: string
  Content: () => React.ReactNode
}

/** One piece in one state, named so that a test finds it. */
export function Specimen({ name, children }: PropsWithChildren<{ name: string }>) {
  return (
    <View style={styles.specimen} testID={name}>
      <Text variant="caption1" color="inactive">
        {name}
      </Text>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  specimen: { gap: Spacing.Base, paddingVertical: Spacing.Base },
})
