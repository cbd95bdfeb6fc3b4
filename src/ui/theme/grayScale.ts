/** From 1 and 2, which can carry text, to 6 for cards; 7 is the end of the scale. */
export type GrayStep = 1 | 2 | 3 | 4 | 5 | 6 | 7

export function grayScale(steps: Record<GrayStep, string>) {
  return (step: GrayStep = 1) => steps[step]
}
