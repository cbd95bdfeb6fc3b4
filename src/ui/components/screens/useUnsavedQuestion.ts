import { useNavigation, usePreventRemove } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { i18n } from '#/localization/i18n'
import { back } from '#/platform/back'
import { confirmDestructive, dropQuestion } from '#/services/feedback/actionSheet'
import { all } from '#/utils/subscriptions'
import { useLeave } from './useLeave'

interface Question {
  title?: string
  /** For what takes long to find out: asked when the user wants to leave. */
  wouldLose?: () => boolean
}

interface Loss {
  title?: string
  /** It outlives its screen, but neither the app nor the session. */
  isDraft?: boolean
}

const losses = new Set<() => Loss | undefined>()

/** For what is lost with the page, or with all screens. `find` names it as long as there is something. */
export function guardUnsaved(find: () => Loss | undefined) {
  losses.add(find)
  return all(
    back.holdPage(() => find() !== undefined),
    () => losses.delete(find),
  )
}

/**
 * For what closes all screens at once, where none can ask: a form can be open behind another tab. Goes
 * on as soon as nothing would be lost, or the user agrees to it.
 */
export function afterUnsavedQuestion(goOn: () => unknown, { keepsDrafts = false } = {}) {
  const found = [...losses].map((find) => find())
  const loss = found.find((each) => each && !(keepsDrafts && each.isDraft))
  return loss ? confirmLoss(loss.title, goOn) : goOn()
}

const confirmLoss = (title: string | undefined, onConfirm: () => unknown) =>
  confirmDestructive({ title, button: i18n.t('common.button.discard_changes'), onConfirm })

/**
 * Asks before changes are left behind, also where a browser would reload or close the page. Gives
 * the way out for those that are saved.
 */
export function useUnsavedQuestion(isChanged: boolean, { title, wouldLose }: Question = {}) {
  const navigation = useNavigation()
  const { isShown, leave } = useLeave()
  const isSaved = useRef(false)
  const isWorthAsking = () => !isSaved.current && (wouldLose?.() ?? true)

  useEffect(() => guardUnsaved(() => (isChanged && isWorthAsking() ? { title } : undefined)))

  usePreventRemove(isChanged, ({ data }) => {
    const goOn = () => navigation.dispatch(data.action)
    if (isWorthAsking()) confirmLoss(title, goOn)
    else goOn()
  })

  return function leaveSaved() {
    isSaved.current = true
    // Whoever pressed Back while they were being saved has been asked.
    if (isShown()) dropQuestion()
    leave()
  }
}
