import { type StyleProp, View, type ViewStyle } from 'react-native'
import { toTitleCase } from '#/utils/texts'
import { Text } from '../text/Text'
import { useTheme } from '../theme/ThemeContext'

interface Props {
  children?: Record<string, number | string> | null
  /** Names in title case. */
  formatCases?: boolean
  keyColor?: string
  /** Keeps the order of the record; otherwise the largest value comes first. */
  disableSorter?: boolean
  style?: StyleProp<ViewStyle>
}

/** Prints a record of counts, a line for each. */
export function PrettyTextObject(props: Props) {
  const { children, formatCases = true, keyColor, disableSorter, style } = props
  const { colors } = useTheme()
  const entries = Object.entries(children ?? {})
  if (!disableSorter) entries.sort(([, a], [, b]) => Number(b) - Number(a))
  return (
    <View style={style}>
      {entries.map(([key, value]) => {
        const name = key.replaceAll('_', ' ')
        return (
          <Text key={key} style={{ color: keyColor ?? colors.Inactive }}>
            {formatCases ? toTitleCase(name) : name}: <Text weight="bold">{value}</Text>
          </Text>
        )
      })}
    </View>
  )
}
