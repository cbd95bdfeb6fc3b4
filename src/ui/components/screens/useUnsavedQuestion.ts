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

type Ask = () => Question | undefined

const open = new Set<Ask>()
const drafts: Ask[] = []

/** For a draft that outlives its screen, but neither the app nor the session. Call it once. */
export function guardDraft(ask: Ask) {
  drafts.push(ask)
  back.holdPage(() => ask() !== undefined)
}

/**
 * For what closes all screens at once, where none can ask: a form can be open behind another tab. Goes
 * on as soon as nothing would be lost, or the user agrees to it.
 */
export function afterUnsavedQuestion(goOn: () => unknown, { keepsDrafts = false } = {}) {
  const asked = keepsDrafts ? [...open] : [...open, ...drafts]
  const question = asked.map((ask) => ask()).find(Boolean)
  return question ? confirmLoss(question.title, goOn) : goOn()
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

  useEffect(() => {
    const wouldBeLost = () => isChanged && isWorthAsking()
    const ask = () => (wouldBeLost() ? { title } : undefined)
    open.add(ask)
    return all(back.holdPage(wouldBeLost), () => open.delete(ask))
  })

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
