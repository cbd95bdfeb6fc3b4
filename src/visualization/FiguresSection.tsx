/*
 * Shows the muscle figures in the gallery under the conditions they meet: pressed, coloured by a
 * lift, small in a long list, beside a gender choice and on the share card. One fixed table of
 * lifts feeds both the large specimens and the list. The pressed muscle and the chosen gender are
 * held in separate components, so a press redraws only its own specimen.
 */
import { FlashList } from '@shopify/flash-list'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Gender, Muscle } from '#/api'
import { Spacing, Text } from '#/ui'
import { type GallerySection, Specimen } from '#/ui/gallery/section'
import { range } from '#/utils/lists'
import type { MuscleInvolvementMap } from '#/workout/muscles/involvement'
import { SelectGenderButton } from './SelectGenderButton'
import type { VisualizationProps } from './types'
import { FullVisualization } from './Visualization'
import { VisualizationPreview } from './VisualizationPreview'

/**
 * Made once, outside the components, so each map stays the same object between renders. `Figure`
 * is memoized and compares its props by identity, so a map built while rendering would redraw
 * every figure.
 */
const lifts = Object.entries<MuscleInvolvementMap>({
  'bench press': {
    CHEST_MIDDLE: 100,
    CHEST_LOWER: 85,
    CHEST_UPPER: 70,
    SHOULDERS_FRONT_PART: 60,
    TRICEPS_LATERAL_HEAD: 60,
    TRICEPS_MEDIAL_HEAD: 55,
    TRICEPS_LONG_HEAD: 40,
  },
  squat: {
    QUADRICEPS_VASTUS_LATERALIS: 100,
    QUADRICEPS_VASTUS_MEDIALIS: 100,
    QUADRICEPS_RECTUS_FEMORIS: 70,
    GLUTEUS_MAXIMUS: 85,
    GLUTEUS_MEDIUS: 40,
    ADDUCTOR_MAGNUS: 60,
    ERECTOR_SPINAE: 40,
  },
  deadlift: {
    ERECTOR_SPINAE: 100,
    GLUTEUS_MAXIMUS: 100,
    BICEPS_FEMORIS: 80,
    SEMITENDINOSUS: 80,
    SEMIMEMBRANOSUS: 80,
    BACK_TRAPEZIUS_UPPER: 55,
    BACK_TRAPEZIUS_MIDDLE: 55,
    BACK_LATS: 40,
    FOREARM_FLEXORS: 50,
    QUADRICEPS_VASTUS_LATERALIS: 35,
  },
})
/**
 * `flatMap` flattens one level, so the pairs of name and map stay whole: three lifts, a thousand
 * times over, make 3000 rows.
 */
const rows = range(1000).flatMap(() => lifts)

/**
 * The gender stands after the spread, so it wins over one in the props, and both bodies are drawn
 * whoever the user is.
 */
function AllFour(props: VisualizationProps) {
  return (
    <View style={styles.row}>
      <FullVisualization {...props} gender="Female" />
      <FullVisualization {...props} gender="Male" />
    </View>
  )
}

/**
 * Shows the muscle's raw value, not its translated name. The state setter keeps its identity, so
 * it can be passed as it is without undoing the memo of `Figure`.
 */
function PressableFigures() {
  const [pressed, setPressed] = useState<Muscle>()
  return (
    <Specimen name="pressable">
      <Text testID="pressed">{pressed ?? 'Press a muscle'}</Text>
      <AllFour height={360} onPress={setPressed} />
    </Specimen>
  )
}

function Content() {
  const [gender, setGender] = useState<Gender>('Female')
  // Both buttons get the same choice, and each compares it with its own gender, so one press
  // selects one and releases the other.
  const choice = { currentGender: gender, setGender, height: 300 }
  return (
    <>
      <PressableFigures />
      {lifts.map(([name, involvement]) => (
        <Specimen key={name} name={name}>
          <AllFour height={360} involvement={involvement} />
        </Specimen>
      ))}
      <Specimen name="in a list">
        <View style={styles.list}>
          <FlashList
            data={rows}
            renderItem={({ item: [name, involvement], index }) => (
              <View style={styles.row}>
                <AllFour height={60} involvement={involvement} />
                <Text>{`${index + 1}. ${name}`}</Text>
              </View>
            )}
          />
        </View>
      </Specimen>
      <Specimen name="gender choice">
        <View style={styles.row}>
          <SelectGenderButton gender="Female" {...choice} />
          <SelectGenderButton gender="Male" {...choice} />
        </View>
      </Specimen>
      <Specimen name="share card">
        <VisualizationPreview workoutExercises={[]} style={styles.card} />
      </Specimen>
    </>
  )
}

export const figuresSection: GallerySection = { title: 'Figures', Content }

/**
 * The list has a fixed height because `FlashList` draws only the rows near its visible part, which
 * needs a bound.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.Large },
  list: { height: 420 },
  card: { maxWidth: 480 },
})
