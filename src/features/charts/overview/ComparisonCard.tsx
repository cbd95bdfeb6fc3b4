/*
 * Draws a titled card around a message, with or without a pair of bars. The presence of a
 * comparison decides the whole look: with one, the message is bold and the bars follow below a
 * divider; without one, the message stands alone in the inactive colour. The remaining card props
 * go straight to the container.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { Divider, Spacing, Text } from '#/ui'
import { ContainerTitleWithIcon } from '#/ui/components/cards/ContainerTitleWithIcon'
import { ThemedContainer } from '#/ui/components/cards/ThemedContainer'
import { type Comparison, ComparisonBar } from '../ComparisonBar'

/**
 * The literal type is kept, so the name still fits where a fixed set of icon names is expected.
 */
export const FLAME = { name: 'flame' } as const

/**
 * Picked from the two components that receive them, so that a change to their props reaches the
 * cards by type.
 */
export interface CardProps
  extends Pick<ComponentProps<typeof ThemedContainer>, 'header' | 'onPress' | 'background'>,
    Pick<ComponentProps<typeof ContainerTitleWithIcon>, 'title' | 'icon'> {}

interface Props extends CardProps {
  message: string
  /** Left out where there is nothing to compare. */
  comparison?: Comparison
}

/** Says how a figure has changed, and shows it as two bars. */
export function ComparisonCard({ title, icon, message, comparison, ...card }: Props) {
  return (
    <ThemedContainer {...card} disableOpacity>
      <View testID={`comparison-${title}`} style={styles.content}>
        <ContainerTitleWithIcon title={title} icon={icon} withArrow={Boolean(card.onPress)} />
        {comparison ? (
          <>
            <Text variant="callout" weight="bold">
              {message}
            </Text>
            <Divider />
            <ComparisonBar {...comparison} />
          </>
        ) : (
          <Text variant="callout" color="inactive">
            {message}
          </Text>
        )}
      </View>
    </ThemedContainer>
  )
}

const styles = StyleSheet.create({
  content: { gap: Spacing.Base, padding: 2 },
})
