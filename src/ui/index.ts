export { ImageActions } from '#/auth/imageActions'
export { FistIcon } from './brand/FistIcon'
export { Trenvo } from './brand/Trenvo'
export { TrenvoIcon } from './brand/TrenvoIcon'
export { Button, type ButtonProps } from './buttons/Button'
export { ButtonArrowIOS } from './buttons/ButtonArrowIOS'
export { EllipsisButton } from './buttons/EllipsisButton'
export { ExerciseNameLink } from './buttons/ExerciseNameLink'
export { LinkButton } from './buttons/LinkButton'
export { ModalCloseButton, ModalCloseButtonBase } from './buttons/ModalCloseButton'
export { NavigationBackButton } from './buttons/NavigationBackButton'
export { NavigationSectionHeader } from './buttons/NavigationSectionHeader'
export { PanelIconButton } from './buttons/PanelIconButton'
export { PickerDoneButton } from './buttons/PickerDoneButton'
export { SmallButton } from './buttons/SmallButton'
export {
  ThemedTouchable,
  ThemedTouchableAndroid,
  ThemedTouchableIos,
  type ThemedTouchableProps,
} from './buttons/ThemedTouchable'
export { TurnFrontBackButton } from './buttons/TurnFrontBackButton'
export { MagicCheckbox } from './checkbox/MagicCheckbox'
export { NavigationThemeProvider, useNavigationThemeType } from './contexts/navigationThemeType'
export { SingleSwipeableProvider, useSingleSwipeable } from './contexts/singleSwipeable'
export { SplitViewContextProvider, useIsSplitView } from './contexts/splitView'
export { useWorkoutExercise, WorkoutExerciseProvider } from './contexts/workoutExercise'
export { AlertBox } from './feedback/alerts/AlertBox'
export { Alert, AlertPrompt } from './feedback/alerts/alert'
export { GlobalSpinner } from './feedback/GlobalSpinner'
export { ModalSpinner } from './feedback/ModalSpinner'
export { ScreenSpinner } from './feedback/ScreenSpinner'
export { Spinner } from './feedback/Spinner'
export { Toast } from './feedback/toast/Toast'
export { BlurScrollView } from './headers/BlurScrollView'
export { FlatListAnimatedHeader } from './headers/FlatListAnimatedHeader'
export { HeaderBackdrop } from './headers/HeaderBackdrop'
export { animatedInvisibleHeaderIos } from './headers/invisibleHeader'
export { PublicWorkoutInfoHeader } from './headers/PublicWorkoutInfoHeader'
export { ScrollViewAnimatedHeader } from './headers/ScrollViewAnimatedHeader'
export type { IconFamily } from './icons/families'
export { Icon, type IconSpec } from './icons/Icon'
export { icons } from './icons/icons'
export { NavigationArrowIcon } from './icons/NavigationArrowIcon'
export { ThemedIcon, ThemedIconComponent } from './icons/ThemedIcon'
export { BlurViewIos } from './images/BlurViewIos'
export { ImageWithPreview } from './images/ImageWithPreview'
export * as Mixins from './layout/measures'
export { Radius } from './layout/radius'
export {
  READABLE_WIDTH,
  readableWidth,
  useContentWidth,
  useSideMargin,
} from './layout/readableWidth'
export { ShakeBox } from './layout/ShakeBox'
export { Spacing } from './layout/spacing'
export { useTabBarCover } from './layout/tabBarHeight'
export { useBounceAnimation } from './layout/useBounceAnimation'
export { useNilState } from './layout/useNilState'
export { useOnLayout } from './layout/useOnLayout'
export { useSafeAreaScrollStyles } from './layout/useSafeAreaScrollStyles'
export { useTimeout } from './layout/useTimeout'
export {
  CAROUSEL_ITEM_SPACING,
  CAROUSEL_ITEM_WIDTH,
  SCROLL_SPACING,
  SNAP_TO_INTERVAL,
} from './lists/carouselMeasures'
export {
  DraggableAccordionProvider,
  useDraggableAccordion,
} from './lists/DraggableAccordionProvider'
export type { DraggableRowInfo } from './lists/DraggableRow'
export { FlatListCarousel } from './lists/FlatListCarousel'
export { ScreenFlatList } from './lists/ScreenFlatList'
export { KeyboardAwareScrollView, ScreenScrollView } from './lists/ScreenScrollView'
export { ScreenSectionList, type SectionListHandle } from './lists/ScreenSectionList'
export { ScrollCarousel } from './lists/ScrollCarousel'
export { SectionCarousel } from './lists/SectionCarousel'
export type { ContextMenuAction } from './menus/chosenAction'
export { contextMenuLongPressFix, WrappedContextMenu } from './menus/WrappedContextMenu'
export {
  DownIcon,
  Header,
  HeaderAddIcon,
  HeaderCloseIcon,
  HeaderOptionButton,
  UpDownHeader,
  UpIcon,
} from './navHeaders/Header'
export { HeaderButton } from './navHeaders/HeaderButton'
export { HeaderIcon } from './navHeaders/HeaderIcon'
export { SectionHeader } from './navHeaders/SectionHeader'
export { Divider, DividerSeparator, ScreenDivider } from './pieces/Divider'
export { EmptyListPlaceholder } from './pieces/EmptyListPlaceholder'
export { EmptyPlaceholder } from './pieces/EmptyPlaceholder'
export { PrettyTextObject } from './pieces/PrettyTextObject'
export { SectionSpacer, Spacer } from './pieces/Spacer'
export { Tag } from './pieces/tags/Tag'
export { Text, type TextColorName } from './text/Text'
export { type TextVariant, tabularDigits, trackingToSpacing, typography } from './text/typography'
export * as Colors from './theme/colors'
export { curve } from './theme/motion'
export { NavigationThemes } from './theme/navigationThemes'
export type { ThemePalette } from './theme/palette'
export { type ThemeName, Themes } from './theme/palettes'
export { createStyleSheet, useStyles } from './theme/styleSheets'
export { ThemeContextProvider, useTheme } from './theme/ThemeContext'
export { type ColorName, useColor } from './theme/useColor'
