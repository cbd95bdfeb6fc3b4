import { useState } from 'react'
import { keyboardCommands } from '#/features/keyboard/bus'
import { toggled } from '#/utils/lists'

export type Selection = ReturnType<typeof useSelection>

/** The keys of the marked exercises. Select mode begins and ends without any. */
export function useSelection() {
  const [marks, setMarks] = useState<string[]>()
  return {
    isSelectMode: marks !== undefined,
    marked: marks ?? [],
    begin() {
      keyboardCommands.dismiss()
      setMarks([])
    },
    end: () => setMarks(undefined),
    mark: (keys: string[]) => setMarks(keys),
    toggle: (key: string) => setMarks((keys) => keys && toggled(keys, key)),
  }
}
