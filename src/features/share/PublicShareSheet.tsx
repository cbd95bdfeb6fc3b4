/*
 * Lists the chat participants in a bottom sheet, as a grid of photos and names. The owner opens
 * the sheet through the ref, and until then nothing is drawn. A press travels from the cell up
 * through the list to the owner's callback as a user id. Picking does not close the sheet here, so
 * the owner can first finish its work and then close it through the same ref.
 */
import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { PublicProfileBaseDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { HapticFeedback } from '#/services/haptics'
import { useParticipantsProfiles } from '#/state/chat/chatLists'
import { ProfileUtils } from '#/state/profiles/profileUtils'
import { EmptyPlaceholder, Radius, Spacing, Text, ThemedTouchable } from '#/ui'
import { ProfilePhotoBase } from '#/ui/components/cards/ProfilePhotoBase'
import { BottomSheetList } from '#/ui/components/sheets/BottomSheetList'
import { BottomSheetFlatList } from '#/ui/components/sheets/BottomSheetScrollView'
import { type SheetHandle, useSheetHandle } from '#/ui/components/sheets/useSheetHandle'

interface Picking {
  onUserPress(userId: string): void
}

/**
 * Sets both the list's columns and the width of a cell, which have to agree.
 */
const COLUMNS = 3

/** The people whom the user chats with, to pick one of them. Its owner closes it. */
export function PublicShareSheet({ ref, onUserPress }: Picking & { ref: Ref<SheetHandle> }) {
  const { t } = useLocalize()
  const { isShown, sheet, remove } = useSheetHandle(ref)
  // This comes after the hooks, which must run on each render. While it returns null, the list
  // below is not mounted and does not read the participants.
  if (!isShown) return null
  return (
    <BottomSheetList
      ref={sheet}
      aria-label={t('messages.send_ellipsis')}
      snapPoints={['50%']}
      enableDynamicSizing
      onClose={remove}
    >
      <Contacts onUserPress={onUserPress} />
    </BottomSheetList>
  )
}

/**
 * A component of its own, so that its hooks run only while the sheet is shown.
 */
function Contacts({ onUserPress }: Picking) {
  const { t } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  return (
    <BottomSheetFlatList
      data={useParticipantsProfiles()}
      numColumns={COLUMNS}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <Contact profile={item} onUserPress={onUserPress} />}
      ListEmptyComponent={
        <EmptyPlaceholder
          title={t('messages.chat.no_chats_title')}
          subtitle={t('messages.chat.no_chats_description')}
          style={styles.empty}
        />
      }
      contentContainerStyle={{ paddingHorizontal: Spacing.Base, paddingBottom: bottom + 10 }}
    />
  )
}

function Contact({ profile, onUserPress }: Picking & { profile: PublicProfileBaseDto }) {
  // Serves as the visible text and as the button's label, so a name cut off after two lines is
  // still read out in full.
  const name = ProfileUtils.getUserDisplayName(profile)

  function pick() {
    HapticFeedback.TriggerIos('selection')
    onUserPress(profile.id)
  }

  return (
    <ThemedTouchable iosVariant="opacity" aria-label={name} onPress={pick} style={styles.cell}>
      <ProfilePhotoBase size="xl" image={profile.profilePhoto} role={profile.role} />
      <Text variant="footnote" weight="500" numberOfLines={2} style={styles.name}>
        {name}
      </Text>
    </ThemedTouchable>
  )
}

/**
 * With three columns a cell takes 100 / 3, about 33.3 percent. A last row of one or two people
 * thus keeps the same cell size instead of stretching.
 */
const styles = StyleSheet.create({
  cell: {
    width: `${100 / COLUMNS}%`,
    padding: 12,
    gap: Spacing.Base,
    borderRadius: Radius.Large,
  },
  name: { textAlign: 'center' },
  empty: { padding: 2 * Spacing.Large },
})
