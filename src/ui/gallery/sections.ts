import { brandSection } from './BrandSection'
import { buttonsSection } from './ButtonsSection'
import { checkboxSection } from './CheckboxSection'
import { feedbackSection } from './FeedbackSection'
import { headerControlsSection } from './HeaderControlsSection'
import { headersSection } from './HeadersSection'
import { iconsSection } from './IconsSection'
import { imagesSection } from './ImagesSection'
import { listsSection } from './ListsSection'
import { menusSection } from './MenusSection'
import { piecesSection } from './PiecesSection'
import { smallButtonsSection } from './SmallButtonsSection'
import { spinnersSection } from './SpinnersSection'
import type { GallerySection } from './section'
import { textSection } from './TextSection'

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
]
