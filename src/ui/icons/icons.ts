/*
 * Holds one `{ type, name }` pair for each meaning an icon can have, so that screens ask for a
 * meaning and not for a glyph. Where an entry depends on the platform, `isIOS` chooses once, when
 * the module is first evaluated, mostly between Ionicons on iOS and MaterialCommunityIcons
 * elsewhere; the entries from `f` onwards are the same everywhere. The pairs are plain data, and
 * only types come from `./families`, so building the table loads no font. `satisfies` checks each
 * pair against `Glyph` yet keeps the exact keys, so a misspelt `icons.` key fails to compile.
 */
import { isIOS } from '#/platform/flags'
import type { Glyph, GlyphName } from './families'

/**
 * The names come from the glyph map of the package itself, so a glyph that an upgrade drops or
 * renames shows up as a type error here and not as a missing icon at run time.
 */
type Material = GlyphName<'MaterialCommunityIcons'>
/**
 * Kept apart from `Material` because the sets name the same idea differently: the entry `plus` is
 * 'add' here and 'plus' there. A name moved from one helper to the other therefore has to be
 * looked up again.
 */
type Ionicon = GlyphName<'Ionicons'>

/**
 * `as const` keeps `type` a literal. Without it the type would widen to `string`, which matches no
 * member of the `Glyph` union, and `satisfies` would reject the table. Entries written out in
 * place, such as `error`, do without it, as `satisfies` gives them their context.
 * `material('plus')` gives `{ type: 'MaterialCommunityIcons', name: 'plus' }`, though its static
 * type allows for any name of the family.
 */
const material = (name: Material) => ({ type: 'MaterialCommunityIcons', name }) as const
/**
 * `Glyph` would take a name of this family without a `type` too. Setting it gives both helpers the
 * same shape, so an entry has both properties whichever side of `isIOS` was chosen.
 */
const ionicon = (name: Ionicon) => ({ type: 'Ionicons', name }) as const

/** The app's icons by what they mean: `<Icon {...icons.trash} size={20} />`. */
export const icons = {
  addCircleOutline: isIOS ? ionicon('add-circle-outline') : material('plus'),
  addCircle: isIOS ? ionicon('add-circle') : material('plus-circle'),
  archive: isIOS ? ionicon('archive-outline') : material('archive-outline'),
  plus: isIOS ? ionicon('add') : material('plus'),
  chart: isIOS ? ionicon('stats-chart-outline') : material('chart-line'),
  optionsOutline: isIOS ? ionicon('ellipsis-horizontal-outline') : material('dots-vertical'),
  optionsCircle: isIOS ? ionicon('ellipsis-horizontal-circle') : material('dots-vertical'),
  optionsCircleOutline: isIOS
    ? ionicon('ellipsis-horizontal-circle-sharp')
    : material('dots-vertical'),
  ellipsis: isIOS ? ionicon('ellipsis-horizontal') : material('dots-horizontal'),
  arrowRight: isIOS ? ionicon('chevron-forward') : material('arrow-right'),
  arrowDown: isIOS ? ionicon('chevron-down') : material('arrow-down'),
  arrowLeft: isIOS ? ionicon('chevron-back') : material('arrow-left'),
  calculator: isIOS ? ionicon('calculator') : material('calculator-variant-outline'),
  calendarOutline: isIOS ? ionicon('calendar-outline') : material('calendar'),
  calendar: isIOS ? ionicon('calendar') : material('calendar'),
  folderAdd: isIOS ? ionicon('add-circle-outline') : material('folder-plus-outline'),
  folder: isIOS ? ionicon('folder-outline') : material('folder-outline'),
  info: isIOS ? ionicon('information-circle-outline') : material('information-outline'),
  filter: isIOS ? ionicon('filter-outline') : material('filter'),
  clearFilter: isIOS ? material('filter-variant-remove') : material('filter-remove-outline'),
  warning: isIOS ? ionicon('warning-outline') : { type: 'MaterialIcons', name: 'warning-amber' },
  diamond: isIOS ? ionicon('diamond-outline') : material('diamond-stone'),
  bell: isIOS ? ionicon('notifications-outline') : material('bell-outline'),
  palette: isIOS ? ionicon('color-palette-outline') : material('palette-outline'),
  buoy: isIOS ? ionicon('help-buoy-outline') : material('lifebuoy'),
  privacy: isIOS ? ionicon('shield-checkmark-outline') : material('shield-account-variant-outline'),
  mobileStore: isIOS ? ionicon('logo-apple-appstore') : material('google-play'),
  code: isIOS ? ionicon('code-working-outline') : material('code-json'),
  logout: isIOS ? ionicon('log-out-outline') : material('logout'),
  translate: isIOS ? ionicon('language-outline') : material('translate'),
  export: isIOS ? ionicon('save-outline') : material('file-export'),
  trash: isIOS ? ionicon('trash-outline') : material('trash-can-outline'),
  doubleCheckmark: isIOS
    ? ionicon('checkmark-done-circle-outline')
    : material('check-circle-outline'),
  settings: isIOS ? ionicon('settings') : material('cog'),
  settingsOutline: isIOS ? ionicon('settings-outline') : material('cog-outline'),
  close: isIOS ? ionicon('close') : material('close'),
  share: isIOS ? ionicon('share-social-outline') : material('share-variant'),
  qrCode: isIOS ? ionicon('qr-code-outline') : material('qrcode'),
  chatOutline: isIOS
    ? ionicon('chatbubbles-outline')
    : { type: 'MaterialIcons', name: 'chat-bubble-outline' },
  chat: isIOS ? ionicon('chatbubbles-sharp') : { type: 'MaterialIcons', name: 'chat-bubble' },
  pencilSquare: isIOS ? ionicon('create-outline') : material('pencil-box-outline'),
  copyLink: isIOS ? ionicon('link') : material('content-copy'),
  repeat: isIOS ? ionicon('repeat-outline') : material('repeat'),
  trashCan: isIOS ? ionicon('trash') : material('trash-can-outline'),
  volumeOff: isIOS ? ionicon('volume-off') : material('volume-off'),
  volumeHigh: isIOS ? ionicon('volume-high') : material('volume-high'),
  backspace: isIOS ? ionicon('backspace-outline') : material('backspace-outline'),
  tutorial: isIOS ? ionicon('walk') : material('walk'),
  f: material('function'),
  fx: material('function-variant'),
  math: material('math-integral'),
  error: { type: 'MaterialIcons', name: 'error-outline' },
  sliders: ionicon('options'),
  input: { type: 'MaterialIcons', name: 'input' },
  at: ionicon('at-circle-outline'),
  atOutline: ionicon('at-circle'),
  person: ionicon('person'),
  personOutline: ionicon('person-outline'),
  percentOutline: material('percent-outline'),
  fileTrayFull: ionicon('file-tray-full'),
  fileTrayFullOutline: ionicon('file-tray-full-outline'),
  bodyweight: material('scale-bathroom'),
  ruler: { type: 'Entypo', name: 'ruler' },
  clockOutline: material('clock-outline'),
  clock: material('clock'),
  bellEmpty: material('bell-outline'),
  bellFull: material('bell-badge'),
  eye: ionicon('eye'),
  eyeOff: ionicon('eye-off'),
  autoMode: { type: 'MaterialIcons', name: 'auto-mode' },
  autoGraph: { type: 'MaterialIcons', name: 'auto-graph' },
  magic: { type: 'FontAwesome', name: 'magic' },
} satisfies Record<string, Glyph>
