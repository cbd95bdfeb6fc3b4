import { StyleSheet, View } from 'react-native'
import { ScreenScrollView, Spacing, Tag, Tooltip, WrappedContextMenu } from '../kit'

const POPOVER = { title: 'Tooltip', description: 'This is a tooltip description' }
const ACTIONS = [{ title: 'Action 1' }, { title: 'Action 2' }, { title: 'Action 3' }]

const tag = (title: string, onPress?: () => void) => (
  <Tag size="large" onPress={onPress}>
    {title}
  </Tag>
)

export default function TooltipScreen() {
  return (
    <ScreenScrollView>
      <View style={styles.tags}>
        <Tooltip popover={POPOVER} showOverlay>
          {tag('Tooltip with overlay')}
        </Tooltip>
        <Tooltip popover={POPOVER}>{tag('Tooltip')}</Tooltip>
        <WrappedContextMenu dropdownMenuMode actions={ACTIONS}>
          {tag('Context Menu', () => {})}
        </WrappedContextMenu>
      </View>
    </ScreenScrollView>
  )
}

const styles = StyleSheet.create({
  tags: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 10,
    padding: Spacing.Horizontal,
  },
})
