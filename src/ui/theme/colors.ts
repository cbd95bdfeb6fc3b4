import { grayScale } from './grayScale'

/**
 * The base colours, for what looks the same in every palette. Everything else takes its colours
 * from the active palette (`useTheme`).
 */
export { hexToRgb, mix, rgbToHex, scaleLightness, setOpacity } from './colorMath'
export { shadow, textShadow } from './shadow'

// Each hue has a member that is legible on near-black and one that is legible on white. The pink
// leans towards magenta, so that no accent is taken for a warning.
export const PINK_DARK = 'rgb(255,102,184)'
export const PINK_LIGHT = 'rgb(198,12,128)'
export const ORANGE_DARK = 'rgb(255,159,48)'
export const ORANGE_LIGHT = 'rgb(194,68,0)'
/** For surfaces on white: an orange that is dark enough for text looks brown over an area. */
export const ORANGE_FILL = 'rgb(240,108,0)'
export const AMBER = 'rgb(214,124,0)'
export const PURPLE_DARK = 'rgb(200,132,255)'
export const PURPLE_LIGHT = 'rgb(150,56,212)'
export const TERMINAL_GREEN = 'rgb(0,255,0)'
export const GREEN_DARK = 'rgb(72,204,108)'
export const GREEN_LIGHT = 'rgb(0,125,50)'
export const RED_DARK = 'rgb(255,92,80)'
export const RED_LIGHT = 'rgb(210,20,30)'
export const YELLOW_DARK = 'rgb(244,194,52)'
export const YELLOW_LIGHT = 'rgb(141,101,0)'
export const MINT_DARK = 'rgb(84,214,180)'
export const MINT_LIGHT = 'rgb(0,122,96)'
export const TEAL_DARK = 'rgb(70,199,200)'
export const TEAL_LIGHT = 'rgb(0,120,124)'
export const CYAN_DARK = 'rgb(66,196,240)'
export const CYAN_LIGHT = 'rgb(0,117,150)'
export const BLUE_DARK = 'rgb(100,166,255)'
export const BLUE_LIGHT = 'rgb(0,104,212)'
export const INDIGO_DARK = 'rgb(150,154,255)'
export const INDIGO_LIGHT = 'rgb(92,86,222)'
export const BROWN_DARK = 'rgb(204,164,132)'
export const BROWN_LIGHT = 'rgb(138,99,66)'
export const BLOODY_DARK = 'rgb(232,100,104)'
export const BLOODY_LIGHT = 'rgb(158,22,38)'

export const CYBER_PRIMARY = 'rgb(44,204,226)'
export const CYBER_SECONDARY = 'rgb(255,84,196)'

/** The lightly worked muscles of a plan's figure. */
export const CORAL = '#ff7f50'
export const WHITE = 'rgb(255,255,255)'
export const BLACK = 'rgb(12,12,15)'
export const FONT_WHITE = 'rgb(245,245,248)'
export const FONT_BLACK = 'rgb(20,20,24)'

export const GRAY_DARK_1 = 'rgb(162,162,172)'
export const GRAY_DARK_2 = 'rgb(134,134,143)'
export const GRAY_DARK_3 = 'rgb(74,74,82)'
export const GRAY_DARK_4 = 'rgb(56,56,63)'
export const GRAY_DARK_5 = 'rgb(40,40,46)'
export const GRAY_DARK_6 = 'rgb(28,28,32)'

export const GRAY_LIGHT_1 = 'rgb(168,168,176)'
export const GRAY_LIGHT_2 = 'rgb(188,188,196)'
export const GRAY_LIGHT_3 = 'rgb(205,205,212)'
export const GRAY_LIGHT_4 = 'rgb(220,220,226)'
export const GRAY_LIGHT_5 = 'rgb(232,232,237)'
export const GRAY_LIGHT_6 = 'rgb(242,242,246)'

export const GrayDark = grayScale({
  1: GRAY_DARK_1,
  2: GRAY_DARK_2,
  3: GRAY_DARK_3,
  4: GRAY_DARK_4,
  5: GRAY_DARK_5,
  6: GRAY_DARK_6,
  7: '#000',
})

// Cards are white on the lightest grey, and text and icons need darker greys than figures and keys,
// which are drawn with GRAY_LIGHT_1 to 6.
export const GrayLight = grayScale({
  1: 'rgb(88,88,96)',
  2: 'rgb(109,109,117)',
  3: 'rgb(178,178,186)',
  4: 'rgb(206,206,213)',
  5: GRAY_LIGHT_6,
  6: WHITE,
  7: WHITE,
})
