/*
 * Sizes a figure in proportion from the wanted width, else the wanted height, else half the
 * screen; zero counts as unset.
 */
import { ScreenHeight } from '#/platform/flags'

export function GetSize(
  heightPerWidth: number,
  widthPerHeight: number,
  wantedWidth?: number,
  wantedHeight?: number,
) {
  if (wantedWidth) return { width: wantedWidth, height: wantedWidth * heightPerWidth }
  const height = wantedHeight || ScreenHeight / 2
  return { width: height * widthPerHeight, height }
}
