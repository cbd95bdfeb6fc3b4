import { useEffect, useRef, useState } from 'react'
import { dialogs } from '#/platform/dialogs'
import type { DialogRequest } from '#/platform/dialogs/types'
import { AlertDialog } from './AlertDialog'

let latestId = 0

/** Draws the dialogs that `Alert` asks for. To be mounted once, on every platform but iOS. */
export function AlertBox() {
  const [requests, setRequests] = useState<(DialogRequest & { id: number })[]>([])
  const answers = useRef<(() => void)[]>([])

  // A dialog gives the focus back as it goes. Only then can an answer lead the focus elsewhere.
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is with the requests that a dialog goes
  useEffect(() => {
    for (const answer of answers.current.splice(0)) answer()
  }, [requests])

  useEffect(
    () =>
      dialogs.setHost((request) => {
        latestId++
        const id = latestId
        setRequests((open) => [...open, { ...request, id }])
      }),
    [],
  )

  return requests.map((request) => (
    <AlertDialog
      key={request.id}
      request={request}
      onClosed={(answer) => {
        answers.current.push(answer)
        setRequests((open) => open.filter(({ id }) => id !== request.id))
      }}
    />
  ))
}
