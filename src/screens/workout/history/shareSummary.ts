import type { RefObject } from 'react'
import type { HostInstance } from 'react-native'
import { i18n } from '#/localization/i18n'
import { analytics } from '#/platform/analytics'
import { capture } from '#/platform/capture'
import { clipboard } from '#/platform/clipboard'
import { dialogs } from '#/platform/dialogs'
import { isIOS } from '#/platform/flags'
import { share } from '#/platform/share'

interface Summary {
  workoutId: string
  card: RefObject<HostInstance | null>
  text: string
}

/**
 * Many apps take a picture but drop the text that comes with it, so the text goes to the clipboard.
 * Rejects when there is no picture, or no way to hand it on.
 */
export async function shareSummary({ workoutId, card, text }: Summary) {
  const picture = capture.view(card)
  if (await clipboard.setText(picture.then(() => text))) await tellCopied()
  const outcome = await share.open({ file: await picture, title: '', message: 'Workout Summary' })
  if (outcome === 'unavailable') throw new Error('The picture could not be shared')
  if (outcome !== 'shared') return
  analytics.logShare({ content_type: 'share_workout', item_id: workoutId, method: 'unknown' })
}

function tellCopied() {
  const text = i18n.t('share_workout.workout_copied_to_clipboard_message')
  return new Promise<void>((goOn) =>
    dialogs.alert(isIOS ? text : '', isIOS ? undefined : text, [
      { text: i18n.t('common.button.ok').toUpperCase(), onPress: () => goOn() },
    ]),
  )
}
