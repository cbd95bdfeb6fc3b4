import { useNavigation, usePreventRemove } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { useLocalize } from '#/localization/LocalizationContext'
import { back } from '#/platform/back'
import { confirmDestructive, dropQuestion } from '#/services/feedback/actionSheet'
import { useLeave } from './useLeave'

interface Question {
  title?: string
  /** For what takes long to find out: asked when the user wants to leave. */
  wouldLose?: () => boolean
}

/**
 * Asks before changes are left behind, also where a browser would reload or close the page. Gives
 * the way out for those that are saved.
 */
export function useUnsavedQuestion(isChanged: boolean, { title, wouldLose }: Question = {}) {
  const { t } = useLocalize()
  const navigation = useNavigation()
  const { isShown, leave } = useLeave()
  const isSaved = useRef(false)
  const isWorthAsking = () => !isSaved.current && (wouldLose?.() ?? true)

  useEffect(() => back.holdPage(() => isChanged && isWorthAsking()))

  usePreventRemove(isChanged, ({ data }) => {
    const goOn = () => navigation.dispatch(data.action)
    if (!isWorthAsking()) return goOn()
    confirmDestructive({ title, button: t('common.button.discard_changes'), onConfirm: goOn })
  })

  return function leaveSaved() {
    isSaved.current = true
    // Whoever pressed Back while they were being saved has been asked.
    if (isShown()) dropQuestion()
    leave()
  }
}
