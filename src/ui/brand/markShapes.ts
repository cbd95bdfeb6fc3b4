/**
 * The mark is a T that carries its weights like a bar. The shapes stand in a box of 200 by 100; those
 * of a half are drawn once and mirrored.
 */
export const MARK_BOX = '0 0 200 100'

export const centerPiece = 'M61 27H139V52H114V90L108 96H92L86 90V52H61Z'
export const contour = 'M50 5V75H27L5 53V27L27 5Z'
