/*
 * Draws one planned set as a row that can be swiped: one way repeats the set, the other removes
 * it. The label at the start opens the type menu, and the remaining cells come from
 * `SetTemplateCells`, which gets the row's props unchanged. Nothing is stored here; every action
 * goes to the owner together with the index of the set.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { SetType } from '#/api'
import { keyboardCommands } from '#/features/keyboard/bus'
import { SetName } from '#/features/keyboard/cells/setName'
import { useLocalize } from '#/localization/LocalizationContext'
import { icons, useStyles } from '#/ui'
import { SwipeToRemove } from '#/ui/components/swipe/SwipeToRemove'
import { namedGroup } from '#/ui/layout/namedGroup'
import { planCellStyles, ROW_HEIGHT, setRowStyles, weRowStyles } from './cellStyles'
import { isolation } from './isolation'
import { SetSequenceWithMenu } from './SetSequenceWithMenu'
import { SetTemplateCells, type SetTemplateCellsProps } from './SetTemplateCells'

export interface SetTemplateRowProps extends SetTemplateCellsProps {
  setVisibleSequence: string
  /** What a screen reader calls the set. */
  setName: string
  /**
   * The callbacks take the index, so an owner can give the same function to every row. A new
   * closure for each row would defeat the `memo`.
   */
  onChangeSetType(setIndex: number, type: SetType): void
  onRepeatSet(setIndex: number): void
  onRemoveSet(setIndex: number): void
}

/** A planned set. As long as its owner keeps the callbacks, only a change to this set redraws it. */
export const SetTemplateRow = memo(function SetTemplateRow(props: SetTemplateRowProps) {
  // `memo` compares the props shallowly: a changed set has to arrive as a new object, or the row
  // keeps showing the old values.
  const { set, setName, exerciseIndex, setIndex, isSuperset } = props
  const { t } = useLocalize()
  const { plain, superset } = useStyles(setRowStyles)
  return (
    <View
      testID={`set-row-e${exerciseIndex}-s${setIndex}`}
      {...namedGroup(setName)}
      style={isolation.around}
    >
      <SwipeToRemove
        itemKey={`${exerciseIndex}-${setIndex}`}
        containerStyle={[styles.row, isolation.box]}
        byRightClick="right"
        leftIcon={icons.repeat}
        leftLabel={t('common.button.clone')}
        onOpen={keyboardCommands.dismiss}
        onLeftSwipe={() => props.onRepeatSet(setIndex)}
        onRightSwipe={() => props.onRemoveSet(setIndex)}
      >
        <View style={[weRowStyles.container, styles.row, isSuperset ? superset : plain]}>
          <SetSequenceWithMenu
            sequence={props.setVisibleSequence}
            name={setName}
            currentType={set.type}
            onSetTypeChange={(type) => props.onChangeSetType(setIndex, type)}
            style={planCellStyles.sequence}
          />
          <SetName value={setName}>
            <SetTemplateCells {...props} />
          </SetName>
        </View>
      </SwipeToRemove>
    </View>
  )
})

/**
 * Used for the swipe container and for the row in it. The container needs a height of its own,
 * because `contain: strict` sizes it as if it were empty. On a phone it is 34 + 2 * 5 = 44, on a
 * tablet 50.
 */
const styles = StyleSheet.create({ row: { height: ROW_HEIGHT } })
