import { type BlurTint, BlurView } from 'expo-blur'
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native'
import { isIOS } from '#/platform/flags'

type Material = 'thickMaterial' | 'chromeMaterial' | 'material'

/** Without its tone a material would follow the system, whose light appearance can have a dark palette. */
type BlurType = 'light' | 'dark' | `${Material}${'Light' | 'Dark'}`

interface Props extends ViewProps {
  blurType?: BlurType
  /** Comes on top of `style` where nothing is blurred. */
  viewStyle?: StyleProp<ViewStyle>
  disabled?: boolean
}

/** Blurs what lies behind it on iOS; elsewhere an ordinary view. */
export function BlurViewIos({ blurType = 'light', viewStyle, disabled, style, ...rest }: Props) {
  if (!isIOS || disabled) return <View {...rest} style={[style, viewStyle]} />
  return <BlurView {...rest} tint={tints[blurType]} intensity={100} style={style} />
}

const tints: Record<BlurType, BlurTint> = {
  light: 'light',
  dark: 'dark',
  materialLight: 'systemMaterialLight',
  materialDark: 'systemMaterialDark',
  thickMaterialLight: 'systemThickMaterialLight',
  thickMaterialDark: 'systemThickMaterialDark',
  chromeMaterialLight: 'systemChromeMaterialLight',
  chromeMaterialDark: 'systemChromeMaterialDark',
}
