import type { InitialState } from '@react-navigation/native'
import { LinkingBuilder } from '#/navigation/linkingBuilder'
import { Navigation, navigationRef } from '#/navigation/navigationService'
import { links } from '#/platform/links'
import { notifications } from '#/platform/notifications'
import { push } from '#/platform/push'
import { logger } from '#/services/logging/logger'
import { globalMMKV, MMKVKeys } from '#/services/storage/settings'
import { usePupilStore } from '#/state/coach/pupilStore'
import { all } from '#/utils/subscriptions'
import { placeAt } from './addresses'
import { openPlace, startAtPlace } from './openPlace'
import { currentPhase } from './phase'
import type { Place } from './places'
import { holds, isTabSet, openGroups } from './stacks'

const prefixes = ['trenvo://', `${LinkingBuilder.baseURL}/`, `${globalThis.location?.origin}/`]

/** What somebody asked for before signing in. */
let waiting: Place | undefined

export function placeOf(url: unknown): Place | undefined {
  if (typeof url !== 'string') return undefined
  const prefix = prefixes.find((start) => url.startsWith(start))
  return prefix === undefined ? undefined : placeAt(url.slice(prefix.length))
}

export function openWhenSignedIn(place: Place | undefined) {
  if (!place) return
  if (navigationRef.isReady() && isTabSet(currentPhase())) void openPlace(place)
  else waiting = place
}

export function openWaitingLink() {
  const place = waiting
  waiting = undefined
  // The tabs report themselves to the container after this turn.
  if (place) setTimeout(() => openPlace(place))
}

/** The screen asks, and takes the token to the backend. A token begins with the relation's identifier. */
export function openInvitation(token: string) {
  const [cooperationId] = token.split('.')
  const own = usePupilStore.getState().coops.find(({ id }) => id === cooperationId)
  if (!own) {
    setTimeout(() => openPlace({ name: 'CoachInvitation', params: { cooperationId } }))
    return
  }
  // Its coach tries the link out, and must not read that it is no longer valid.
  globalMMKV.delete(MMKVKeys.BRANCH.COACH_INVITATION_TOKEN)
  setTimeout(() => Navigation.navigate('PupilDetails', { pupilId: own.pupilId }))
}

/** Opens the links that arrive while the app runs. */
export function followLinks() {
  const open = (source: string, url: unknown) => {
    if (typeof url !== 'string') return
    logger.log(`[⛓️💥 Linking Event]: ${source}`, withoutValues(url))
    openWhenSignedIn(placeOf(url))
  }
  return all(
    links.onUrl((url) => open('Url opened from foreground', url)),
    push.onOpened(({ messageId, data }) => {
      if (data.link && messageId) void notifications.dismiss([messageId])
      open('Remote notification opened from background', data.link)
    }),
    notifications.onPress(({ data }) =>
      open('Local notification opened from foreground', data?.link),
    ),
  )
}

/** Gets the data of the notification whose tap started the app, with a link or without. */
export type OnLaunchNotification = (data: Record<string, string>) => void

/** The screens to start with if a link or a notification has started the app. */
export async function launchState(onNotification: OnLaunchNotification) {
  const place = await launchPlace(onNotification)
  if (!place) return undefined
  if (isTabSet(currentPhase())) return startAtPlace(place)
  if (currentPhase() === 'signedOut' && holds(openGroups, place.name)) {
    return { routes: [{ name: 'Auth' }, place] } satisfies InitialState
  }
  waiting = place
  return undefined
}

async function launchPlace(onNotification: OnLaunchNotification) {
  const fromNotification = async (tapped: Promise<{ data?: Record<string, string> } | null>) => {
    const data = (await tapped)?.data
    if (data) onNotification(data)
    return data?.link
  }
  const sources = {
    URL: links.getInitialURL,
    'remote notification': () => fromNotification(push.getInitial()),
    'local notification': () => fromNotification(notifications.getInitial()),
  }
  for (const [source, getLink] of Object.entries(sources)) {
    const url = await getLink()
    const place = placeOf(url)
    if (!place) continue
    logger.log(`[⛓️💥 Linking Init]: Opening app from initial ${source}`, withoutValues(url))
    return place
  }
}

/** A link can hold a person's name or an invitation; the log gets the screen's name alone. */
const withoutValues = (url: unknown) => placeOf(url)?.name
