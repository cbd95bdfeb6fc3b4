import { app } from '#/platform/app'

/**
 * "KG x Reps" and "80 x 10" as the cells of a set stand. In Arabic these begin at the right, where the
 * Latin "x" would turn the line around and put the weight over, or beside, the repetitions.
 */
export const inCellOrder = (text: string) =>
  app.isRTL() && text.includes(' x ') ? `\u200f${text.replace(' x ', ' × ')}\u200f` : text
