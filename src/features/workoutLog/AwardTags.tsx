import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { Tag } from '#/ui'
import type { Award } from '#/workout/arithmetic/counts'

/** A line of awards that wraps. Other tags, as children, come first. */
export function AwardTags({ awards, children }: PropsWithChildren<{ awards: readonly Award[] }>) {
  return (
    <View style={styles.tags}>
      {children}
      {awards.map((award) => (
        <Tag.Award key={award.type} {...award} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 } })
