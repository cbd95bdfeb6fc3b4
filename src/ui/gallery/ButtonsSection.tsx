/*
 * Gallery section for everything that can be pressed: main buttons, a row of variants for each
 * size, links, a touchable card and a button that is busy for a while. Most specimens are static
 * and have no handlers. The last two are small components with their own counters, which make the
 * effect of a press visible.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '../buttons/Button'
import { LinkButton } from '../buttons/LinkButton'
import { ThemedTouchable } from '../buttons/ThemedTouchable'
import { icons } from '../icons/icons'
import { Radius } from '../layout/radius'
import { Spacing } from '../layout/spacing'
import { Text } from '../text/Text'
import { useTheme } from '../theme/ThemeContext'
import { type GallerySection, Specimen } from './section'

/**
 * `as const` keeps the three literals from widening to `string`, so they can be passed on as a
 * button's `size`. Each is also the React key and part of the specimen's name, as in "large
 * buttons", and so must be unique.
 */
const sizes = ['large', 'medium', 'small'] as const

export const buttonsSection: GallerySection = {
  title: 'Buttons',
  // Holds no state itself. The counters live in `PressCounter` and `SlowButton`, so a press
  // redraws that specimen and not the whole section.
  Content: () => (
    <>
      <Specimen name="main buttons">
        <Button title="Start workout" />
        <Button title="Discard" variant="outline" color="danger" />
      </Specimen>
      {sizes.map((size) => (
        <Specimen key={size} name={`${size} buttons`}>
          <View style={styles.row}>
            <Button size={size} title="Save" />
            <Button size={size} title="Edit" variant="outline" />
            <Button size={size} title="Save" disabled />
            <Button size={size} title="Edit" variant="outline" disabled />
            <Button size={size} title="Save" loading />
            <Button size={size} title="Add set" leftIcon={icons.plus} />
            <Button size={size} title="Next" variant="outline" rightIcon={icons.arrowRight} />
            <Button size={size} aria-label="Delete" color="danger" leftIcon={icons.trash} />
          </View>
        </Specimen>
      ))}
      <Specimen name="links">
        <View style={styles.row}>
          <LinkButton title="Done" size="header" />
          <LinkButton title="See all" />
          <LinkButton title="Add set" secondary />
          <LinkButton title="Show more" size="small" />
        </View>
      </Specimen>
      <Specimen name="touchable">
        <PressCounter />
      </Specimen>
      <Specimen name="saving">
        <SlowButton />
      </Specimen>
    </>
  ),
}

/** Shows what a card in a list would do with a press and a long press. */
function PressCounter() {
  const { colors } = useTheme()
  // Counted apart from the long presses, so that a long press which also fired `onPress` would
  // show up as a rise in both numbers.
  const [presses, setPresses] = useState(0)
  const [longPresses, setLongPresses] = useState(0)
  return (
    <ThemedTouchable
      androidComponentType="gesture"
      style={[styles.card, { backgroundColor: colors.BackgroundSecondary }]}
      onPress={() => setPresses(presses + 1)}
      onLongPress={() => setLongPresses(longPresses + 1)}
    >
      <Text>Push day</Text>
      <Text variant="footnote" color="inactive">
        {presses} presses, {longPresses} long
      </Text>
    </ThemedTouchable>
  )
}

/**
 * Imitates a save that takes a second. The count tells how many presses have reached `save`, so
 * one let through while `loading` is on would show as an extra save.
 */
function SlowButton() {
  const [isSaving, setSaving] = useState(false)
  const [saves, setSaves] = useState(0)
  function save() {
    setSaves(saves + 1)
    setSaving(true)
    // Nothing is stored; the timer alone ends the loading state after 1000 ms.
    setTimeout(() => setSaving(false), 1000)
  }
  return (
    <>
      <Button title="Save workout" loading={isSaving} onPress={save} />
      <Text>{saves} saves</Text>
    </>
  )
}

/**
 * `row` wraps, so the eight buttons of one size run on to further lines where the window is
 * narrow.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.Large },
  card: { padding: Spacing.Large, borderRadius: Radius.Medium },
})
