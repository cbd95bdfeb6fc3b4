/*
 * Lays out the small building blocks of the interface: tags, dividers, spacers, placeholders,
 * gradient borders and question rows. Nothing here keeps state; the specimens differ only in the
 * props they receive. The two arrays at the top are mapped to tags, while the remaining pieces are
 * written out in the markup, often several times to put their variants next to each other.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { SplitViewContextProvider } from '../contexts/splitView'
import { Radius } from '../layout/radius'
import { Spacing } from '../layout/spacing'
import { Divider, DividerSeparator, ScreenDivider } from '../pieces/Divider'
import { EmptyListPlaceholder } from '../pieces/EmptyListPlaceholder'
import { EmptyPlaceholder } from '../pieces/EmptyPlaceholder'
import { FAQRow } from '../pieces/FAQRow'
import { GradientBorderView } from '../pieces/gradientBorder/GradientBorderView'
import { PrettyTextObject } from '../pieces/PrettyTextObject'
import { SectionSpacer, Spacer } from '../pieces/Spacer'
import { Tag } from '../pieces/tags/Tag'
import { Text } from '../text/Text'
import * as Colors from '../theme/colors'
import { type GallerySection, Specimen } from './section'

/**
 * Goes from a tag with nothing but text to larger and coloured ones, ending with a pressable chip
 * that has its own padding and radius. The text doubles as the React key, so each `children` must
 * stay unique within the array.
 */
const tags: ComponentProps<typeof Tag>[] = [
  { children: 'font' },
  { children: 'small', color: 'primary' },
  { children: 'medium', color: 'primary', size: 'medium' },
  { children: 'large', color: 'primary', size: 'large' },
  { children: 'full', color: 'tertiary', size: 'large', full: true },
  {
    children: 'chip',
    color: 'blue',
    size: 'large',
    // Does nothing when pressed; it is there so that the tag is drawn with a press handler.
    onPress: () => {},
    style: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: Radius.Medium },
  },
]

/**
 * Typed by the props of `Tag.Feature`, so a `type` or `size` it does not accept fails to compile.
 * As above, the text is also the key and must not repeat.
 */
const features: ComponentProps<typeof Tag.Feature>[] = [
  { children: 'GAIN MUSCLE', type: 'level' },
  { children: 'NEW', type: 'new' },
  { children: 'FITNESS', type: 'rounded', size: 'medium' },
]

/**
 * Kept outside the component, so the placeholder gets the same object on every render. Its handler
 * is empty.
 */
const addPlan = { title: 'Add a plan', onPress: () => {} }

export const piecesSection: GallerySection = {
  title: 'Pieces',
  // Some specimens rely on contrast. `DividerSeparator` appears both outside and inside
  // `SplitViewContextProvider`, to compare it with and without that context. The placeholder is
  // drawn bare, with texts and a button, with `noQueryData`, and with `loading` added to that.
  // `PrettyTextObject` takes an object as its child, hence the double braces: the outer pair is
  // the JSX expression, the inner one the literal. The first gradient border is 2 wide all round,
  // while the second has a left side of 8 and a single rounded corner of 24.
  Content: () => (
    <>
      <Specimen name="rounded tags">
        <View style={styles.row}>
          {tags.map((tag) => (
            <Tag.Rounded key={tag.children} {...tag} />
          ))}
        </View>
      </Specimen>
      <Specimen name="other tags">
        <View style={styles.row}>
          {features.map((feature) => (
            <Tag.Feature key={feature.children} {...feature} />
          ))}
          <Tag.Award type="1rm" count={3} />
          <Tag.Award type="reps" count={1} />
          <Tag.OneRepMax value="102.5" />
        </View>
        <View style={styles.card}>
          <Text color="white">A card with something new</Text>
          <Tag.New />
        </View>
      </Specimen>
      <Specimen name="dividers">
        <Divider />
        <SectionSpacer />
        <ScreenDivider />
        <Spacer />
        <DividerSeparator />
        <Spacer x={2} />
        <SplitViewContextProvider>
          <DividerSeparator />
        </SplitViewContextProvider>
        <View style={styles.line}>
          <Text>Sets</Text>
          <Divider direction="vertical" spacing={6} />
          <Text>Reps</Text>
          <Divider direction="vertical" color="orange" />
          <Spacer horizontal x={3} />
          <Text>Weight</Text>
        </View>
      </Specimen>
      <Specimen name="placeholders">
        <EmptyPlaceholder />
        <EmptyPlaceholder title="No plans yet" subtitle="Your coach has none." button={addPlan} />
        <EmptyPlaceholder noQueryData />
        <EmptyPlaceholder loading noQueryData />
      </Specimen>
      <Specimen name="counts">
        <PrettyTextObject>
          {{ FITNESS: 2, BODY_SHAPE_IMPROVEMENT: 4, IMPROVE_HEALTH: 11 }}
        </PrettyTextObject>
      </Specimen>
      <Specimen name="gradient border">
        <GradientBorderView
          gradientProps={{
            colors: [Colors.PINK_DARK, Colors.ORANGE_DARK],
            useAngle: true,
            angle: 90,
          }}
          style={{ borderWidth: 2, borderRadius: Radius.Large, padding: 10 }}
        >
          <Text>Two wide, from the start to the end</Text>
        </GradientBorderView>
        <GradientBorderView
          gradientProps={{ colors: [Colors.CYAN_DARK, Colors.PURPLE_DARK] }}
          style={{ borderWidth: 2, borderLeftWidth: 8, borderTopRightRadius: 24, padding: 10 }}
        >
          <Text>Sides and corners of their own</Text>
        </GradientBorderView>
      </Specimen>
      <Specimen name="questions">
        <FAQRow question="How often should I train?" answer="Two to four times a week." />
        <FAQRow
          question="What do I need for a workout at home?"
          answer={['A mat', 'Two dumbbells', 'Half an hour in which nobody wants anything of you']}
        />
      </Specimen>
      <Specimen name="empty list">
        <EmptyListPlaceholder title="In the middle of the list" />
      </Specimen>
    </>
  ),
}

/**
 * `line` sets no `alignItems`, so its children stretch to the height of the row, which gives a
 * vertical divider its length. `row` wraps, so tags that do not fit move to the next line.
 * `overflow: 'hidden'` on the card clips its children at the rounded corners.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row' },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.Base },
  card: {
    padding: 20,
    borderRadius: Radius.Medium,
    overflow: 'hidden',
    backgroundColor: Colors.GRAY_DARK_2,
  },
})
