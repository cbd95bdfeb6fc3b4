/*
 * Gathers the parameters of general-purpose screens such as lists, inputs and previews. Several
 * shapes are imported from the UI modules, so a change there also changes what callers of these
 * routes must pass.
 */
import type { AttachmentPreviewParams } from '#/ui/components/media/AttachmentPreviewScreen'
import type {
  CheckboxListParams,
  GenericListParams,
  InputsParams,
  NotesParams,
  ReorderListParams,
} from '#/ui/components/screens/params'
import type { TrainedExercise } from '#/visualization/types'

export interface GeneralParams {
  GenericList: GenericListParams
  CheckboxList: CheckboxListParams
  ReorderList: ReorderListParams
  Inputs: InputsParams
  Notes: NotesParams
  AttachmentPreview: AttachmentPreviewParams
  VisualizationPreview: { workoutExercises: readonly TrainedExercise[] }
  /** What a detail pane shows until something is chosen. */
  Placeholder: undefined
}
