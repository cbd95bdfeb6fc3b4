/*
 * Binds each body drawing to `Figure` with a test id of its own, so that callers choose a
 * component and never handle the drawings. The drawing and the id stand after the spread, so no
 * prop can replace them.
 */
import { femaleBack } from './drawings/femaleBack'
import { femaleFront } from './drawings/femaleFront'
import { maleBack } from './drawings/maleBack'
import { maleFront } from './drawings/maleFront'
import { Figure } from './Figure'
import type { VisualizationProps } from './types'

export const VisualizationFemaleFront = (props: VisualizationProps) => (
  <Figure {...props} drawing={femaleFront} testID="visualization-female-front" />
)

export const VisualizationFemaleBack = (props: VisualizationProps) => (
  <Figure {...props} drawing={femaleBack} testID="visualization-female-back" />
)

export const VisualizationMaleFront = (props: VisualizationProps) => (
  <Figure {...props} drawing={maleFront} testID="visualization-male-front" />
)

export const VisualizationMaleBack = (props: VisualizationProps) => (
  <Figure {...props} drawing={maleBack} testID="visualization-male-back" />
)
