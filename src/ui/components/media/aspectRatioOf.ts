/** A picture without width or height has none. */
export const aspectRatioOf = ({ width, height }: { width: number; height: number }) =>
  width > 0 && height > 0 ? width / height : undefined
