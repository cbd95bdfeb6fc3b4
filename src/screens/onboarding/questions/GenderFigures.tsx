/*
 * Shows the female and the male figure side by side, each coming in from its own side. Tapping one
 * answers with that gender and moves on.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated, { FadeInLeft, FadeInRight } from 'react-native-reanimated'
import { Gender } from '#/api'
import { app } from '#/platform/app'
import { SelectGenderButton } from '#/visualization/SelectGenderButton'
import { useStep } from './useStep'

export function GenderFigures({ delay }: { delay: number }) {
  const { answers, answer } = useStep()
  // The figures are limited by both dimensions: in a window of 390 by 844 the height is the
  // smaller of 422 and 351, so 351.
  const { width, height } = useWindowDimensions()
  return (
    <View style={styles.row}>
      {[Gender.Female, Gender.Male].map((gender, index) => {
        // A row is mirrored in right-to-left layouts, so there the second figure, index 1, stands
        // on the left.
        const isLeft = index === (app.isRTL() ? 1 : 0)
        const entering = (isLeft ? FadeInLeft : FadeInRight).delay(delay).duration(500)
        return (
          <Animated.View key={gender} entering={entering}>
            <SelectGenderButton
              gender={gender}
              currentGender={answers.gender}
              setGender={() => answer({ gender })}
              height={Math.min(height / 2, 0.9 * width)}
            />
          </Animated.View>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
})
