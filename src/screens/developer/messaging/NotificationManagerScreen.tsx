/*
 * Shows the delivered and the scheduled notifications as raw, selectable JSON. The screen passes
 * two loader functions, and each list calls its own after mounting and keeps the result in local
 * state.
 */
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { notifications } from '#/platform/notifications'
import type { Note } from '#/platform/notifications/types'
import { reportFailure } from '#/services/feedback/reportFailure'
import { ScreenScrollView, Spacing, Text } from '#/ui'
import { ThemedContainer } from '#/ui/components/cards/ThemedContainer'
import { typewriter } from '#/ui/text/typewriter'

export default function NotificationManagerScreen() {
  return (
    <ScreenScrollView tabIndex={0} contentContainerStyle={styles.content}>
      <NoteList header="Delivered Notifications" list={notifications.displayed} />
      <NoteList header="Scheduled Local Notifications" list={notifications.scheduled} />
    </ScreenScrollView>
  )
}

function NoteList({ header, list }: { header: string; list: () => Promise<Note[]> }) {
  const [notes, setNotes] = useState<Note[]>([])
  useEffect(() => {
    // Loads again when the loader changes, so pass a stable function: an inline arrow would
    // trigger a new load after each render of the screen. Until the load succeeds, or if it fails,
    // an empty array is shown.
    list().then(setNotes, reportFailure)
  }, [list])

  return (
    <ThemedContainer header={header}>
      <Text variant="footnote" selectable style={typewriter}>
        {JSON.stringify(notes, null, 1)}
      </Text>
    </ThemedContainer>
  )
}

const styles = StyleSheet.create({ content: { gap: Spacing.Large, paddingTop: Spacing.Large } })
