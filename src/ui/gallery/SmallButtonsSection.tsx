/*
 * Collects the small buttons used in headers, panels and at the ends of rows. Most are drawn with
 * fixed props, and several appear again as disabled, bold or circular so that the variants can be
 * compared side by side.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ButtonArrowIOS } from '../buttons/ButtonArrowIOS'
import { EllipsisButton } from '../buttons/EllipsisButton'
import { ExerciseNameLink } from '../buttons/ExerciseNameLink'
import { ModalCloseButtonBase } from '../buttons/ModalCloseButton'
import { NavigationBackButton } from '../buttons/NavigationBackButton'
import { NavigationSectionHeader } from '../buttons/NavigationSectionHeader'
import { PanelIconButton } from '../buttons/PanelIconButton'
import { PickerDoneButton } from '../buttons/PickerDoneButton'
import { SmallButton } from '../buttons/SmallButton'
import { TurnFrontBackButton } from '../buttons/TurnFrontBackButton'
import { icons } from '../icons/icons'
import { Spacing } from '../layout/spacing'
import { type GallerySection, Specimen } from './section'

/**
 * Stands in where a button is given an `onPress` but the demo has nothing to do.
 */
const nothing = () => {}

export const smallButtonsSection: GallerySection = {
  title: 'Small buttons',
  // Calls a hook, so it has to be rendered as a component; called as a plain function, it would
  // attach its state to the caller.
  Content: () => {
    const [isFront, setFront] = useState(true)
    return (
      <>
        <Specimen name="headers">
          <View style={styles.row}>
            <NavigationBackButton />
            <ModalCloseButtonBase onPress={nothing} />
            <EllipsisButton />
            <EllipsisButton circular />
            <TurnFrontBackButton onPress={() => setFront(!isFront)} />
            <PickerDoneButton onPress={nothing} />
          </View>
        </Specimen>
        <Specimen name="section header">
          <NavigationSectionHeader title="Favourite exercises" subtitle="12" />
        </Specimen>
        <Specimen name="panel">
          <View style={styles.row}>
            <PanelIconButton icon={icons.trash} aria-label="Delete" />
            <PanelIconButton icon={icons.repeat} aria-label="Repeat" />
            <PanelIconButton icon={icons.trash} aria-label="Delete" disabled />
            <SmallButton title="Undo" />
            <SmallButton title="Clear" disabled />
          </View>
        </Specimen>
        <Specimen name="row ends">
          <ButtonArrowIOS value="4 weeks" />
          <ButtonArrowIOS value="4 weeks" bold />
          <ButtonArrowIOS value="4 weeks" arrowDisabled />
        </Specimen>
        <Specimen name="exercise link">
          <ExerciseNameLink />
        </Specimen>
      </>
    )
  },
}

/**
 * Shared by the header and panel specimens. Buttons that do not fit the width wrap to a new line,
 * and `gap` keeps the same distance between lines as between neighbours, so the buttons need no
 * margins of their own.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.Large },
})
