import { useState } from 'react'
import { Text } from '../text/Text'

/** Lists what the pieces of a section have reported, for the eye and for the browser tests. */
export function useLog() {
  const [entries, setEntries] = useState<string[]>([])
  const log = (entry: string) => () => setEntries((earlier) => [...earlier, entry])
  const shown = (
    <Text testID="log" variant="footnote" color="inactive" style={{ minHeight: 18 }}>
      {entries.join(', ')}
    </Text>
  )
  return [log, shown] as const
}
