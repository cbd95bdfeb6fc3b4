/** Each family comes when its first icon is drawn: together they weigh more than the app. */
export const families = {
  AntDesign: () => import('@expo/vector-icons/AntDesign'),
  Entypo: () => import('@expo/vector-icons/Entypo'),
  EvilIcons: () => import('@expo/vector-icons/EvilIcons'),
  Feather: () => import('@expo/vector-icons/Feather'),
  FontAwesome: () => import('@expo/vector-icons/FontAwesome'),
  FontAwesome5: () => import('@expo/vector-icons/FontAwesome5'),
  FontAwesome6: () => import('@expo/vector-icons/FontAwesome6'),
  Fontisto: () => import('@expo/vector-icons/Fontisto'),
  Foundation: () => import('@expo/vector-icons/Foundation'),
  Ionicons: () => import('@expo/vector-icons/Ionicons'),
  MaterialCommunityIcons: () => import('@expo/vector-icons/MaterialCommunityIcons'),
  MaterialIcons: () => import('@expo/vector-icons/MaterialIcons'),
  Octicons: () => import('@expo/vector-icons/Octicons'),
  SimpleLineIcons: () => import('@expo/vector-icons/SimpleLineIcons'),
  Zocial: () => import('@expo/vector-icons/Zocial'),
}

export type IconFamily = keyof typeof families

/** Any text for FontAwesome5 and 6, whose package doesn't type them. */
export type GlyphName<Family extends IconFamily> = Extract<
  keyof Awaited<ReturnType<(typeof families)[Family]>>['default']['glyphMap'],
  string
>

type GlyphOf = { [Family in IconFamily]: { type: Family; name: GlyphName<Family> } }

/** Names one glyph of one family; without a family it is one of Ionicons. */
export type Glyph = GlyphOf[IconFamily] | { type?: undefined; name: GlyphName<'Ionicons'> }
