/*
 * Lays out cards section by section in one flat list. A section's title goes to its first card as
 * the header, so an empty section leaves no title behind.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { Spacing } from '#/ui'
import { useToday } from '../useToday'
import { PeriodCard } from './PeriodCard'

/**
 * The header and the day are set below, the same day for every card.
 */
export type OverviewContainer = Omit<ComponentProps<typeof PeriodCard>, 'header' | 'today'>

interface Props {
  sections: { headerTitle: string; containers: OverviewContainer[] }[]
}

/** Sections of cards, each of which compares two periods. A section without cards is left out. */
export function ZelvoOverviewSummary({ sections }: Props) {
  const today = useToday()
  // Keys join both titles, so a card's title must be unique within its section.
  return sections.flatMap(({ headerTitle, containers }) =>
    containers.map((card, index) => (
      <View key={`${headerTitle} ${card.title}`} style={index === 0 && styles.first}>
        <PeriodCard {...card} header={index === 0 ? headerTitle : undefined} today={today} />
      </View>
    )),
  )
}

const styles = StyleSheet.create({ first: { marginTop: Spacing.Base } })
