import { useRef, useState } from 'react'
import { createStyleSheet, Radius, useStyles } from '#/ui'

/** What a step keeps of its `UserNameInput`. `onSubmit` only ever gets a name that is free. */
export function useNameField(onSubmit: (name: string) => void) {
  const [name, setName] = useState('')
  const [isReady, setReady] = useState(false)
  const isWanted = useRef(false)

  function submit() {
    if (isReady) onSubmit(name)
    // The answer about the name is still on its way.
    else isWanted.current = true
  }

  function onUserNameValid(isValid: boolean) {
    setReady(isValid)
    if (isValid && isWanted.current) onSubmit(name)
    isWanted.current = false
  }

  const field = {
    onUserNameChange: setName,
    onUserNameValid,
    onSubmitEditing: submit,
    showDivider: false,
    inputStyles: useStyles(themed).box,
  }
  return { field, isReady, submit }
}

const themed = createStyleSheet((colors) => ({
  box: {
    paddingVertical: 4,
    paddingHorizontal: 14,
    borderRadius: Radius.Medium,
    borderWidth: 1,
    borderColor: colors.Gray(4),
    backgroundColor: colors.Gray(6),
  },
}))
