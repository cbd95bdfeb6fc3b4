import { StyleSheet } from 'react-native'
import { logger } from '#/services/logging/logger'
import { Ruler, ScreenScrollView, Spacer, Spacing, Text } from '../kit'

export default function SandboxScreen() {
  return (
    <ScreenScrollView>
      <Text style={styles.title}>Measure Ruler</Text>
      <Spacer x={10} />
      <Ruler
        min={0}
        max={2000}
        onChange={(reading) => logger.debug('Ruler passes', reading)}
        onChangeEnd={(reading) => logger.debug('Ruler stops at', reading)}
      />
    </ScreenScrollView>
  )
}

const styles = StyleSheet.create({ title: { margin: Spacing.Horizontal } })
