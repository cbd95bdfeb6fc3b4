/*
 * Shows `WrappedContextMenu` in two forms: around a pressable card, and as a drop-down behind an
 * icon button. Each demo builds its actions anew on every render from its own state, so a chosen
 * action sets state, and the next render updates both the visible text and the ticks in the menu.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { toggled } from '#/utils/lists'
import { ThemedTouchable } from '../buttons/ThemedTouchable'
import { Icon } from '../icons/Icon'
import { icons } from '../icons/icons'
import { Radius } from '../layout/radius'
import { Spacing } from '../layout/spacing'
import type { ContextMenuAction } from '../menus/chosenAction'
import { contextMenuLongPressFix, WrappedContextMenu } from '../menus/WrappedContextMenu'
import { Text } from '../text/Text'
import { useTheme } from '../theme/ThemeContext'
import { type GallerySection, Specimen } from './section'

export const menusSection: GallerySection = {
  title: 'Menus',
  Content: () => (
    <>
      <Specimen name="context menu">
        <RoutineWithMenu />
      </Specimen>
      <Specimen name="drop-down menu">
        <ChartSettings />
      </Specimen>
    </>
  ),
}

function RoutineWithMenu() {
  const { colors } = useTheme()
  const [last, setLast] = useState('')
  // Builds an action that records its own title when chosen. `rest` is spread last, so an entry
  // can add an icon or a subtitle and could even replace `onPress`.
  const entry = (title: string, rest?: Partial<ContextMenuAction>): ContextMenuAction => ({
    title,
    onPress: () => setLast(title),
    ...rest,
  })
  const actions = [
    entry('Start Routine', { systemIcon: 'arrowshape.turn.up.right' }),
    entry('Edit', { systemIcon: 'pencil' }),
    entry('Clone', { systemIcon: 'doc.on.doc' }),
    entry('Send ...', {
      systemIcon: 'paperplane',
      disabled: true,
      subtitle: 'Data is not synchronized',
    }),
    entry('Delete', { systemIcon: 'trash', destructive: true }),
  ]
  // The card shows "8 exercises" while `last` is empty, then the title of the latest action, or
  // "Opened" after a plain press. The long-press props are spread first, so the `style` and
  // `onPress` written after them win over any of the same name.
  return (
    <WrappedContextMenu actions={actions}>
      <ThemedTouchable
        {...contextMenuLongPressFix}
        style={[styles.card, { backgroundColor: colors.BackgroundSecondary }]}
        onPress={() => setLast('Opened')}
      >
        <Text variant="headline">Push day</Text>
        <Text variant="footnote" color="inactive">
          {last || '8 exercises'}
        </Text>
      </ThemedTouchable>
    </WrappedContextMenu>
  )
}

const curves = ['Straight', 'Smooth', 'Stepped']
const figures = ['Volume', 'Best set', 'One-rep max']

/**
 * Holds one curve type but a list of figures. At the start the row reads "Smooth, Volume";
 * choosing "Stepped" makes it "Stepped, Volume". The initial values must be spelled as in `curves`
 * and `figures`, or no entry would be ticked.
 */
function ChartSettings() {
  const [curve, setCurve] = useState('Smooth')
  const [shown, setShown] = useState(['Volume'])
  const actions: ContextMenuAction[] = [
    {
      title: 'Curves',
      inlineChildren: true,
      actions: figures.map((title) => ({
        title,
        selected: shown.includes(title),
        onPress: () => setShown(toggled(shown, title)),
      })),
    },
    {
      title: 'Curve type',
      systemIcon: 'chart.xyaxis.line',
      actions: curves.map((title) => ({
        title,
        selected: title === curve,
        // Replaces the single value, so the tick moves from the old type to this one.
        onPress: () => setCurve(title),
      })),
    },
  ]
  return (
    <View style={styles.row}>
      <Text>{[curve, ...shown].join(', ')}</Text>
      <WrappedContextMenu dropdownMenuMode title="Chart" actions={actions}>
        <ThemedTouchable aria-label="Chart settings" style={styles.button}>
          <Icon {...icons.sliders} size={24} />
        </ThemedTouchable>
      </WrappedContextMenu>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  button: { padding: Spacing.Base, borderRadius: Radius.Full },
  card: { padding: Spacing.Large, borderRadius: Radius.Large },
})
