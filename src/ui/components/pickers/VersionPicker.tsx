/*
 * Shows three wheels with dots between them and joins their values into one version. The initial
 * text is split only for the first render; from then on the state holds the three parts, and each
 * turn reports the whole version.
 */
import { Fragment, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { range } from '#/utils/lists'
import { Text } from '../../text/Text'
import { Wheel } from './Wheel'

const PARTS = ['major', 'minor', 'patch']
const numbers = range(100).map((number) => ({ value: `${number}`, label: `${number}` }))

interface Props {
  /** Such as "1.2.3". */
  initValue?: string
  onValueChange?: (version: string) => void
}

export function VersionPicker({ initValue, onValueChange }: Props) {
  // "1.2" starts as 1, 2 and 0: an absent or empty part becomes "0", and a fourth is ignored.
  const [version, setVersion] = useState(() =>
    PARTS.map((_, index) => initValue?.split('.')[index] || '0'),
  )

  function turn(place: number, number: string) {
    // Turning place 1 of "1.2.3" to "5" reports "1.5.3".
    const turned = version.map((part, index) => (index === place ? number : part))
    setVersion(turned)
    onValueChange?.(turned.join('.'))
  }

  return (
    <View style={styles.wheels}>
      {PARTS.map((part, index) => (
        <Fragment key={part}>
          {index > 0 && <Text size={20}>.</Text>}
          <Wheel
            aria-label={part}
            items={numbers}
            value={version[index]}
            onChange={(number) => turn(index, number)}
          />
        </Fragment>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ wheels: { flexDirection: 'row', alignItems: 'center', gap: 4 } })
