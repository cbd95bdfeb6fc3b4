/*
 * Shows the charts, the progress bar and the comparison card in the gallery, fed with generated
 * data. Points come from a formula and are wrapped as workout histories where an exercise chart
 * needs them. All of it is computed once at load, so the charts get the same arrays on each
 * render.
 */
import { type GallerySection, Specimen } from '#/ui/gallery/section'
import { DATE_IN_MILIS } from '#/utils/dates'
import { range } from '#/utils/lists'
import { BaseChart } from '../BaseChart'
import { PeriodContext } from '../exercise/contexts'
import type { ExerciseChartCurve } from '../exercise/curves'
import {
  BestWeightExerciseChart,
  HighestTimeExerciseChart,
  MultipleChart,
  RepMaxExerciseChart,
  RepsExerciseChart,
} from '../exercise/historyCharts'
import { ProgressBar } from '../ProgressBar'
import { SetComparisonCard } from './SetComparisonCard'

/** A rising, wavering value every third day until now. */
const pointsOf = (count: number) =>
  range(count).map((index) => ({
    x: Date.now() - (count - 1 - index) * 3 * DATE_IN_MILIS.ONE_DAY,
    y: Math.round(60 + Math.sqrt(index) * 4 + Math.sin(index) * 3),
  }))

/**
 * Each point becomes a workout with a single set. The value serves as the weight, and repsOf
 * derives the reps from it.
 */
const historyOf = (count: number, repsOf: (value: number) => number) =>
  pointsOf(count).map(({ x, y }) => ({
    startedAt: x,
    exercises: [
      { exerciseId: 'sample', sets: [{ weight: y, reps: repsOf(y), type: 'NORMAL' as const }] },
    ],
  }))

/**
 * 1217 points lie 1216 gaps of three days apart, which is 3648 days or about ten years.
 */
const courses = { 'No point': [], 'One point': pointsOf(1), 'Ten years': pointsOf(1217) }
/**
 * Reps vary between 9 and 12 with the weight: 60 kg gives 12, 63 kg gives 9.
 */
const lifted = historyOf(24, (weight) => 12 - (weight % 4))
/**
 * Here the value is read as seconds and stored in the reps as milliseconds, as the time curve
 * expects: 60 becomes 60000.
 */
const held = historyOf(24, (seconds) => seconds * 1000)
const twoCurves: ExerciseChartCurve[] = ['best_weight', 'total_reps']

/**
 * The first two exercise charts use the default period and the next two "All", so both kinds of
 * time range are on view. The last one has no history and shows the empty state.
 */
function Content() {
  return (
    <>
      {Object.entries(courses).map(([name, data]) => (
        <Specimen key={name} name={name}>
          <BaseChart data={data} height={140} />
        </Specimen>
      ))}
      <Specimen name="Exercise charts">
        <MultipleChart historyData={lifted} visibleCharts={twoCurves} />
        <BestWeightExerciseChart data={lifted} />
        <PeriodContext value="All">
          <RepsExerciseChart data={lifted} />
          <HighestTimeExerciseChart data={held} />
        </PeriodContext>
        <RepMaxExerciseChart data={[]} />
      </Specimen>
      <Specimen name="Progress bar">
        <ProgressBar aria-label="Goal" start={5} end={20} />
      </Specimen>
      <Specimen name="Set comparison">
        <SetComparisonCard />
      </Specimen>
    </>
  )
}

export const chartsSection: GallerySection = { title: 'Charts', Content }
