import { useState } from 'react'
import { ScreenScrollView } from '../../lists/ScreenScrollView'
import { Group } from '../rows/Group'
import { InputRow } from '../rows/InputRow'
import type { InputsParams, WithParams } from './params'
import { useHeader } from './useHeader'

/** A field for each of the caller's texts. Every keystroke is reported, so nothing is left to save. */
export default function InputsScreen({ route }: WithParams<InputsParams>) {
  const { title, inputs, multiline, maxLength, onChangeInput } = route.params
  const [fields, setFields] = useState(inputs)
  const entries = Object.entries(fields)
  useHeader({ title })

  function change(key: string, value: string) {
    setFields((all) => ({ ...all, [key]: { ...all[key], value } }))
    onChangeInput(key, value)
  }

  return (
    <ScreenScrollView>
      <Group>
        {entries.map(([key, { value = '', placeholder = key }]) => (
          <InputRow
            key={key}
            {...{ value, placeholder, multiline, maxLength }}
            // Among several fields a filled one needs its name, too.
            title={value && entries.length > 1 ? placeholder : undefined}
            aria-label={placeholder || key}
            autoFocus={entries.length === 1}
            scrollEnabled={false}
            onChangeText={(text) => change(key, text)}
          />
        ))}
      </Group>
    </ScreenScrollView>
  )
}
