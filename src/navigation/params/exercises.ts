import type { ExerciseDto, Muscle } from '#/api'

interface ListOptions {
  /** What else an exercise must meet to be listed. */
  filter?(exercise: ExerciseDto): boolean
  /** Selected from the start. */
  selectedIds?: readonly string[]
  /** The rows get no button for the details. */
  disableDetails?: boolean
  /** Whose results the details lead to, if not the user's own. */
  pupilId?: string
}

interface SingleChoice extends ListOptions {
  multiselect?: false
  superset?: false
  /** Without it the list is the plain library. */
  onSelect?(exercise: ExerciseDto): void
}

interface MultipleChoice extends ListOptions {
  multiselect: true
  /** Asks for two at least. One may still be left, if the other has gone from the library. */
  superset?: boolean
  /** In the order in which they were selected. */
  onSelect?(exercises: ExerciseDto[]): void
}

/** The list closes before it calls `onSelect`, which may therefore navigate at once. */
export type ExerciseListParams = SingleChoice | MultipleChoice

export interface MuscleSelection {
  muscle: Muscle
  /** In percent. */
  involvement: number
}

/** By language code. */
export type Translations = Record<string, string>

export interface ExerciseParams {
  ExerciseList: ExerciseListParams | undefined
  ExerciseDetails: { id: string; pupilId?: string; onAdd?(): void }
  ExerciseChart: { id: string; pupilId?: string }
  NewExercise: { exerciseName?: string; onCreate(exercise: ExerciseDto): void }
  EditExercise: { exercise: ExerciseDto }
  AddNewTranslation: { expect: readonly string[]; onSelect(language: string): void }
  SelectMuscle: {
    initialState?: readonly MuscleSelection[]
    onChange(selection: MuscleSelection[]): void
  }
  ExerciseDescription: {
    /** With the names there are rows for adding a language and for asking the AI service. */
    name?: Translations
    descriptions: Translations
    onSubmit(descriptions: Translations): void
  }
  ExerciseMappingManager: { exerciseId: string }
  ExerciseDeveloper: undefined
  ExerciseMerger: undefined
  AlternativeExerciseManager: undefined
  ExerciseAnalytics: undefined
}
