// The kit's whole surface: `#/ui`, its components, and the shared pieces of the floors above it.
// Only the component library and the sandboxes import it, because it loads all of them at once.

export { BaseChart } from '#/features/charts/BaseChart'
export { ComparisonBar } from '#/features/charts/ComparisonBar'
export { ExerciseChart } from '#/features/charts/exercise/ExerciseChart'
export { SetComparisonCard } from '#/features/charts/gallery/SetComparisonCard'
export { ZelvoOverviewSummary } from '#/features/charts/overview/ZelvoOverviewSummary'
export { ProgressBar } from '#/features/charts/ProgressBar'
export { KeyboardRestPicker } from '#/features/pickers/KeyboardRestPicker'
export { RestTimePickerSheet } from '#/features/pickers/RestTimePickerSheet'
export { Ruler } from '#/features/pickers/Ruler'
export { MagicSlider } from '#/features/pickers/slider/MagicSlider'
export { RoutineCard } from '#/features/routines/RoutineCard'
export { RoutineContent } from '#/features/routines/RoutineContent'
export {
  ExerciseStyledContainer,
  SupersetStyledContainer,
  SupersetTitle,
  SupersetWrapper,
} from '#/features/sets/ExerciseStyledContainer'
export { SetTemplateRow } from '#/features/sets/SetTemplateRow'
export { MessageComposerBase } from '#/features/share/MessageComposerBase'
export { ExerciseDetailsComponent } from '#/features/workoutLog/details/ExerciseDetailsComponent'
export { SetDetailsComponent } from '#/features/workoutLog/details/SetDetailsComponent'
export { WorkoutAchievements } from '#/features/workoutLog/details/WorkoutAchievements'
export { WorkoutExerciseDetailsLogs, WorkoutLogRow } from '#/features/workoutLog/list/WorkoutLogRow'
export { ExerciseDetailsCard } from '#/features/workoutLog/preview/ExerciseDetailsCard'
export { WorkoutDetailsHeaderSection } from '#/features/workoutLog/preview/WorkoutDetailsHeaderSection'
export {
  WorkoutMiniSummary,
  WorkoutSummaryMiniHeader,
} from '#/features/workoutLog/summary/WorkoutMiniSummary'
export { WorkoutSummaryHeader } from '#/features/workoutLog/summary/WorkoutSummaryHeader'
export { fire } from '#/platform/dialogs/box'
export { ThemedActionSheet } from '#/services/feedback/actionSheet'
export * from '#/ui'
export { AccordionSection } from '#/ui/components/accordion/AccordionSection'
export { ContainerTitleWithIcon } from '#/ui/components/cards/ContainerTitleWithIcon'
export { ImageGradientCard } from '#/ui/components/cards/ImageGradientCard'
export { MessageCard } from '#/ui/components/cards/MessageCard'
export { PressableCard } from '#/ui/components/cards/PressableCard'
export { ProfileCard } from '#/ui/components/cards/ProfileCard'
export { ProfilePhoto } from '#/ui/components/cards/ProfilePhoto'
export { ProfilePhotoBase } from '#/ui/components/cards/ProfilePhotoBase'
export { RowItemWithImage } from '#/ui/components/cards/RowItemWithImage'
export { ThemedContainer } from '#/ui/components/cards/ThemedContainer'
export { DraggableItemScale } from '#/ui/components/gestures/DraggableItemScale'
export { PanPinchView } from '#/ui/components/gestures/PanPinchView'
export { ImagePickerComponent } from '#/ui/components/media/ImagePickerComponent'
export { ScalableImage } from '#/ui/components/media/ScalableImage'
export { SplashScreenWithProgress } from '#/ui/components/media/SplashScreenWithProgress'
export { WebViewModalView } from '#/ui/components/media/WebViewModalView'
export { InfoBox } from '#/ui/components/pickers/InfoBox'
export { SEARCH_HANDLE_HEIGHT, SearchHandle, styles } from '#/ui/components/pickers/SearchHandle'
export { SelectableContainer } from '#/ui/components/pickers/SelectableContainer'
export { SelectCardButton } from '#/ui/components/pickers/SelectCardButton'
export { ThemedLargeInput } from '#/ui/components/pickers/ThemedLargeInput'
export { VersionPicker } from '#/ui/components/pickers/VersionPicker'
export { WeightThemedInput } from '#/ui/components/pickers/WeightThemedInput'
export { WorkoutTypePicker } from '#/ui/components/pickers/WorkoutTypePicker'
export { BottomTab } from '#/ui/components/pieces/BottomTab'
export { Container } from '#/ui/components/pieces/Container'
export { DevFloatingBackendStatus } from '#/ui/components/pieces/DevFloatingBackendStatus'
export { ExpandableText } from '#/ui/components/pieces/ExpandableText'
export { PaperDateComponent } from '#/ui/components/pieces/PaperDateComponent'
export { ShinyElement } from '#/ui/components/pieces/ShinyElement'
export { BaseRowWrapper } from '#/ui/components/rows/BaseRowWrapper'
export { Checkbox } from '#/ui/components/rows/Checkbox'
export { FooterRow } from '#/ui/components/rows/FooterRow'
export { LargeHeaderRow } from '#/ui/components/rows/LargeHeaderRow'
export { Row } from '#/ui/components/rows/Row'
export { SegmentedControl } from '#/ui/components/rows/SegmentedControl'
export { SharedInputHeader } from '#/ui/components/rows/SharedInputHeader'
export { ThemedSwitch } from '#/ui/components/rows/ThemedSwitch'
export { ThemedTextInput } from '#/ui/components/rows/ThemedTextInput'
export { BottomActionSheet } from '#/ui/components/sheets/BottomActionSheet'
export { BottomPickerSheet } from '#/ui/components/sheets/BottomPickerSheet'
export { BottomSheet, type SheetHandle } from '#/ui/components/sheets/BottomSheet'
export { BottomSheetBase } from '#/ui/components/sheets/BottomSheetBase'
export { BottomSheetBlurBackground } from '#/ui/components/sheets/BottomSheetBlurBackground'
export { BottomSheetHandleComponent } from '#/ui/components/sheets/BottomSheetHandleComponent'
export { SheetHeader } from '#/ui/components/sheets/SheetHeader'
export { SwipeToRemove } from '#/ui/components/swipe/SwipeToRemove'
export { ThemedTabs } from '#/ui/components/tabs/ThemedTabs'
export { Tooltip } from '#/ui/components/tooltip/Tooltip'
export { TooltipContext, TooltipProvider } from '#/ui/components/tooltip/TooltipProvider'
export {
  NestableDraggableFlatList,
  NestableScrollContainer,
} from '#/ui/lists/NestableDraggableFlatList'
export {
  VisualizationFemaleBack,
  VisualizationFemaleFront,
  VisualizationMaleBack,
  VisualizationMaleFront,
} from '#/visualization/figures'
export { GetSize } from '#/visualization/getSize'
export { SelectGenderButton } from '#/visualization/SelectGenderButton'
export { useMuscleStyles } from '#/visualization/useMuscleStyles'
export {
  FullVisualization,
  VisualizationBack,
  VisualizationFront,
} from '#/visualization/Visualization'
export { VisualizationPreview } from '#/visualization/VisualizationPreview'
export { BodyPartSelections, BodySchema } from '#/workout/muscles/muscleGroups'
export { FemaleVolumeSchema, MaleVolumeSchema } from '#/workout/muscles/volumeSchemas'
