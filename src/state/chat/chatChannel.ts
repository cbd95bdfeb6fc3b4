import type { ChatDto } from '#/api'
import { onReturn } from '#/platform/app/onReturn'
import type { Off } from '#/platform/common'
import { network } from '#/platform/network'
import { errorReporter } from '#/services/logging/errorReporter'
import { oneByOne } from '#/utils/oneByOne'
import { all } from '#/utils/subscriptions'
import { useChatStore } from './chatStore'
import { pusherUtils } from './pusherUtils'

type Watched = Pick<ChatDto, 'id' | 'channelName'>

const { pusher } = pusherUtils

/** One entry for each screen that shows a chat: two may show the same. */
const watched = new Set<Watched>()
const subscribed = new Set<string>()
const inView = new Set<string>()
const inTurn = oneByOne()

/** Keeps a chat live until the result is called. The connection closes with the last of them. */
export function watchChat({ id, channelName }: Watched): Off {
  const entry = { id, channelName }
  watched.add(entry)
  // The client gives up after a few attempts, so every new chance is passed on to it.
  const stopListening = all(
    network.onChange(({ reachable }) => reachable && followWatched()),
    onReturn(followWatched),
  )
  followWatched()
  return () => {
    watched.delete(entry)
    stopListening()
    followWatched()
  }
}

export function setActivityChat(isActive: boolean, chatId?: string) {
  const { chats, setActivityAsync } = useChatStore.getState()
  if (!chatId) return
  if (isActive) inView.add(chatId)
  else inView.delete(chatId)
  if (chats[chatId]) setActivityAsync(chatId, isActive).catch(errorReporter.capture)
}

/** In turn: a screen that leaves must not close the connection under the one that follows it. */
function followWatched() {
  inTurn(changeChannels).catch(errorReporter.capture)
}

async function changeChannels() {
  const wanted = new Set([...watched].map(({ channelName }) => channelName))
  for (const channelName of subscribed) {
    if (wanted.has(channelName)) continue
    subscribed.delete(channelName)
    await pusher.unsubscribe({ channelName })
  }
  if (watched.size === 0) return pusher.disconnect()
  await pusherUtils.init()
  await pusher.connect()
  for (const channelName of wanted) {
    await pusher.subscribe({ channelName })
    subscribed.add(channelName)
  }
}

// Fetches what was written while the channel delivered nothing. The backend has forgotten meanwhile
// that the user looks at the chat.
pusherUtils.events.on('subscribed', (channelName) => {
  const chat = [...watched].find((entry) => entry.channelName === channelName)
  if (!chat) return
  useChatStore.getState().fetchMessagesAsync(chat.id).catch(errorReporter.capture)
  if (inView.has(chat.id)) setActivityChat(true, chat.id)
})
