/*
 * Draws the gallery with the kit's own sections first and those of the features after them.
 * pickerSections is a list already and is therefore spread, while the other three are single
 * sections.
 */
import { chartsSection } from '#/features/charts/gallery/ChartsSection'
import { keyboardSection } from '#/features/keyboard/gallery/KeyboardSection'
import { pickerSections } from '#/features/pickers/gallery/WheelsSection'
import { Gallery } from '#/ui/gallery/Gallery'
import type { GallerySection } from '#/ui/gallery/section'
import { sections } from '#/ui/gallery/sections'
import { figuresSection } from '#/visualization/FiguresSection'

/** The pieces that stand above the kit, which therefore cannot list them itself. */
const furtherSections: GallerySection[] = [
  figuresSection,
  chartsSection,
  keyboardSection,
  ...pickerSections,
]

export default function FullGallery() {
  return <Gallery sections={[...sections, ...furtherSections]} />
}
