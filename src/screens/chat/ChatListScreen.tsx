/*
 * Draws the list of current chats together with its search, its header buttons and the rows above
 * the chats. The search text and the known profiles decide which chats are shown, so the list
 * changes when either does. Data comes from the chat and profile stores; a pull asks the chat
 * store to fetch anew. Skipping the notification question sets a flag here, which travels into the
 * header's profile button.
 */
import { useIsFocused } from '@react-navigation/native'
import { type ComponentProps, useLayoutEffect, useState, useSyncExternalStore } from 'react'
import { StyleSheet } from 'react-native'
import { useShallow } from 'zustand/react/shallow'
import type { ChatDto, PublicProfileBaseDto } from '#/api'
import { NotificationSheetContainer } from '#/features/notifications/NotificationSheetContainer'
import { useHeaderSearch } from '#/features/search/useHeaderSearch'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import type { ScreenProps } from '#/navigation/params/all'
import { network } from '#/platform/network'
import { isAnyChatArchivedSelector, useCurrentChats } from '#/state/chat/chatLists'
import { useChatStore } from '#/state/chat/chatStore'
import { useProfilesStore } from '#/state/profiles/profileStore'
import { EmptyListPlaceholder, Header, icons, Spacing, Text, useTheme } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { PullToRefresh } from '#/ui/lists/PullToRefresh'
import { finderOf } from '#/utils/texts'
import { ChatRows } from './list/ChatRows'
import { OwnProfileButton } from './list/OwnProfileButton'

export default function ChatListScreen({ navigation }: ScreenProps<'ChatList'>) {
  const { t } = useLocalize()
  const search = useHeaderSearch()
  // Stays false until the notification question is skipped, so that the question and the hint
  // don't compete for attention at once.
  const [mayHint, setMayHint] = useState(false)
  const chats = useCurrentChats()
  // During a search `matching` builds a new array at each call. The shallow comparison keeps the
  // earlier one while the same chats stand in the same order, so an unrelated profile change
  // doesn't draw the list again.
  const shown = useProfilesStore(
    useShallow(({ profiles }) => matching(chats, search.text, profiles)),
  )

  // The header lives outside this component's output and holds the `mayHint` of the render that
  // set it. Without `mayHint` among the dependencies the button would keep the old value.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: () => <OwnProfileButton mayHint={mayHint} />,
      headerRight: () => (
        <Header.Icon
          {...icons.pencilSquare}
          aria-label={t('messages.newMessage.title')}
          onPress={() => Navigation.splitMessages.navigate('NewMessage')}
        />
      ),
    })
  }, [navigation, t, mayHint])

  return (
    <>
      {search.field}
      <ChatRows
        data={shown}
        searchText={search.text}
        refreshControl={<PullToRefresh onRefresh={useChatStore.getState().fetchChatsAsync} />}
        ListHeaderComponent={AboveChats}
        ListEmptyComponent={
          <EmptyListPlaceholder
            title={t('messages.chat.no_chats_title')}
            subtitle={t('messages.chat.no_chats_description')}
          />
        }
      />
      <QuestionInFront onSkipped={() => setMayHint(true)} />
    </>
  )
}

/** A link to a chat also draws this screen, beneath it. */
function QuestionInFront(props: ComponentProps<typeof NotificationSheetContainer>) {
  // Losing focus unmounts the container, so its own state starts over when the user comes back.
  return useIsFocused() && <NotificationSheetContainer {...props} />
}

function matching(chats: ChatDto[], text: string, profiles: Record<string, PublicProfileBaseDto>) {
  // A text of nothing but spaces counts as no search and gives back the very array that came in.
  if (!text.trim()) return chats
  const isFound = finderOf(text)
  const isWanted = ({ userId }: { userId: string }) => {
    // Profiles may arrive after the chats. A participant without one has two undefined names here
    // instead of causing an error, and the chat is tested again once the profile is in the store.
    const { displayName, userName } = profiles[userId] ?? {}
    return [displayName, userName].some(isFound)
  }
  // One matching participant is enough, by display name or by user name.
  return chats.filter(({ participants }) => participants.some(isWanted))
}

function AboveChats() {
  const { t } = useLocalize()
  const { colors } = useTheme()
  const hasArchive = useChatStore(isAnyChatArchivedSelector)
  // The snapshot is just the boolean, so a network change that leaves `connected` as it was
  // doesn't draw this again.
  const isConnected = useSyncExternalStore(network.onChange, () => network.state().connected)
  return (
    <>
      {hasArchive && (
        <Row.Group>
          <Row.Button
            icon={icons.archive}
            title={t('common.archived')}
            titleStyles={{ color: colors.Inactive }}
            onPress={() => Navigation.navigate('ArchivedChats')}
          />
        </Row.Group>
      )}
      {!isConnected && (
        <Text role="status" variant="footnote" color="inactive" style={styles.offline}>
          {t('common.no_internet_connection')}
        </Text>
      )}
    </>
  )
}

const styles = StyleSheet.create({ offline: { textAlign: 'center', padding: Spacing.Base } })
