import { useEffect, useState } from 'react'
import { dialogs } from '#/platform/dialogs'
import type { DialogRequest } from '#/platform/dialogs/types'
import { AlertDialog } from './AlertDialog'

let latestId = 0

/** Draws the dialogs that `Alert` asks for. To be mounted once, on every platform but iOS. */
export function AlertBox() {
  const [requests, setRequests] = useState<(DialogRequest & { id: number })[]>([])
  const [answer, setAnswer] = useState<() => void>()

  // The window of a dialog gives the focus back as it goes. Afterwards an answer can lead it elsewhere.
  useEffect(() => answer?.(), [answer])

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
      onClosed={(finish) => {
        setRequests((open) => open.filter(({ id }) => id !== request.id))
        setAnswer(() => finish)
      }}
    />
  ))
}
