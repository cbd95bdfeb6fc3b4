/*
 * Builds the app's palettes as variations of two basic ones and collects them by name. Each
 * variation spreads its base first and then replaces slots, so whatever it doesn't mention follows
 * the base. The spread is shallow: nested records such as `Visualization` are replaced whole
 * unless they are spread as well.
 */
import { StyleSheet } from 'react-native'
import { dark, light, muscleRed } from './basePalettes'
import * as Colors from './colors'
import { grayScale } from './grayScale'
import type { ThemePalette } from './palette'

/**
 * A light palette that borrows the chart and body colours of `dark`, except for `Inactive`. Its
 * greys and backgrounds are those of `light`.
 */
const lightcyber: ThemePalette = {
  ...light,
  Primary: 'rgb(60,190,190)',
  Secondary: 'rgb(80,70,255)',
  SecondaryFill: 'rgb(80,70,255)',
  Inactive: 'rgb(80,130,200)',
  Visualization: { ...dark.Visualization, Inactive: 'rgb(0,130,150)' },
}

/**
 * `TransparentHeader: undefined` has to be written out, since without the line the value of `dark`
 * would stay. `Gray` is a function closed over its steps, so changing one step means giving all
 * seven.
 */
const night: ThemePalette = {
  ...dark,
  Primary: 'rgb(35,170,210)',
  Secondary: 'rgb(140,60,190)',
  SecondaryFill: 'rgb(140,60,190)',
  Background: 'rgb(8,4,14)',
  BackgroundSecondary: 'rgb(15,15,28)',
  Highlight: 'rgb(30,30,41)',
  Inactive: 'rgb(142,142,170)',
  Header: 'rgb(20,10,30)',
  Keyboard: { Background: 'rgb(20,10,30)' },
  TransparentHeader: undefined,
  Gray: grayScale({
    1: 'rgb(142,142,170)',
    2: 'rgb(99,99,130)',
    3: 'rgb(72,72,90)',
    4: 'rgb(58,58,76)',
    5: 'rgb(44,44,60)',
    6: 'rgb(18,18,30)',
    7: '#000',
  }),
}

/**
 * The greys are blues here. `Gray(6)`, `BackgroundSecondary` and `Highlight` are the same
 * rgb(10,25,49), so a pressed highlight doesn't show on a card.
 */
const cyber: ThemePalette = {
  ...dark,
  Primary: Colors.CYBER_PRIMARY,
  Secondary: Colors.CYBER_SECONDARY,
  SecondaryFill: Colors.CYBER_SECONDARY,
  Background: 'rgb(1,11,29)',
  BackgroundSecondary: 'rgb(10,25,49)',
  Highlight: 'rgb(10,25,49)',
  Inactive: 'rgb(80,130,200)',
  Keyboard: { Background: 'rgb(10,25,49)' },
  Border: Colors.CYBER_PRIMARY,
  ButtonNavigation: Colors.CYBER_PRIMARY,
  Visualization: {
    ...dark.Visualization,
    Inactive: 'rgb(90,110,130)',
    InvolvementFullColor: 'rgb(250,100,90)',
  },
  TransparentHeader: undefined,
  Gray: grayScale({
    1: 'rgb(50,90,190)',
    2: 'rgb(40,80,150)',
    3: 'rgb(30,70,130)',
    4: 'rgb(20,50,100)',
    5: 'rgb(17,40,75)',
    6: 'rgb(10,25,49)',
    7: '#000',
  }),
}

/**
 * Accents, header and border aren't set, so a change of those in `dark` shows here too.
 */
const darkyellow: ThemePalette = {
  ...dark,
  Background: 'rgb(17,18,23)',
  BackgroundSecondary: 'rgb(35,36,40)',
  Highlight: 'rgb(30,31,35)',
  Inactive: 'rgb(158,165,182)',
  Visualization: {
    Inactive: 'rgb(72,72,76)',
    BodyContours: 'rgb(58,58,62)',
    InvolvementFullColor: muscleRed.onDark,
  },
  Gray: grayScale({
    1: 'rgb(158,165,182)',
    2: 'rgb(89,89,95)',
    3: 'rgb(62,62,69)',
    4: 'rgb(48,48,52)',
    5: 'rgb(40,42,45)',
    6: 'rgb(30,31,35)',
    7: '#000',
  }),
}

/**
 * `Header` and `Background` are the same rgb(5,6,7), which leaves the hairline of `NavBorder` to
 * part them.
 */
const black: ThemePalette = {
  ...dark,
  Primary: 'rgb(200,45,80)',
  Red: 'rgb(200,0,20)',
  Highlight: 'rgb(36,38,40)',
  Header: 'rgb(5,6,7)',
  Background: 'rgb(5,6,7)',
  BackgroundSecondary: 'rgb(20,22,24)',
  Inactive: 'rgb(142,142,147)',
  Keyboard: { Background: 'rgb(20,22,24)' },
  Border: 'rgb(58,58,60)',
  ButtonNavigation: 'rgb(58,58,60)',
  Visualization: {
    Inactive: 'rgb(72,72,74)',
    BodyContours: 'rgb(58,58,60)',
    InvolvementFullColor: muscleRed.onDark,
  },
  NavBorder: StyleSheet.hairlineWidth,
  TransparentHeader: undefined,
  Gray: grayScale({
    1: 'rgb(142,142,147)',
    2: 'rgb(99,99,102)',
    3: 'rgb(72,72,74)',
    4: 'rgb(48,51,54)',
    5: 'rgb(36,38,40)',
    6: 'rgb(20,22,24)',
    7: '#000',
  }),
}

/**
 * Caches such as `oncePerObject` and `perPalette` go by the identity of these objects. A copy of a
 * palette would have its styles and colours worked out again.
 */
export const Themes = { light, lightcyber, dark, night, cyber, darkyellow, black }

export type ThemeName = keyof typeof Themes
