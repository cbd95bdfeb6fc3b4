import { brandSection } from './BrandSection'
import { buttonsSection } from './ButtonsSection'
import { cardsSection } from './CardsSection'
import { checkboxSection } from './CheckboxSection'
import { feedbackSection } from './FeedbackSection'
import { gesturesSection } from './GesturesSection'
import { headerControlsSection } from './HeaderControlsSection'
import { headersSection } from './HeadersSection'
import { iconsSection } from './IconsSection'
import { imagesSection } from './ImagesSection'
import { listsSection } from './ListsSection'
import { mediaSection } from './MediaSection'
import { menusSection } from './MenusSection'
import { pickersSection } from './PickersSection'
import { piecesSection } from './PiecesSection'
import { rowsSection } from './RowsSection'
import { screensSection } from './ScreensSection'
import { sheetsSection } from './SheetsSection'
import { smallButtonsSection } from './SmallButtonsSection'
import { spinnersSection } from './SpinnersSection'
import type { GallerySection } from './section'
import { tabsSection } from './TabsSection'
import { textSection } from './TextSection'
import { tooltipsSection } from './TooltipsSection'

/** Every piece of the kit in its states: a line for each file of pieces. */
export const sections: GallerySection[] = [
  checkboxSection,
  piecesSection,
  feedbackSection,
  headersSection,
  textSection,
  iconsSection,
  buttonsSection,
  spinnersSection,
  smallButtonsSection,
  imagesSection,
  brandSection,
  listsSection,
  menusSection,
  headerControlsSection,
  sheetsSection,
  gesturesSection,
  tooltipsSection,
  tabsSection,
  cardsSection,
  mediaSection,
  rowsSection,
  pickersSection,
  screensSection,
]
