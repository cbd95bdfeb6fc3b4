import { type BlurTint, BlurView } from 'expo-blur'
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native'
import { isIOS } from '#/platform/flags'

type Material = 'thickMaterial' | 'chromeMaterial' | 'material'

type BlurType = 'light' | 'dark' | Material | `${Material}${'Light' | 'Dark'}`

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
  material: 'systemMaterial',
  materialLight: 'systemMaterialLight',
  materialDark: 'systemMaterialDark',
  thickMaterial: 'systemThickMaterial',
  thickMaterialLight: 'systemThickMaterialLight',
  thickMaterialDark: 'systemThickMaterialDark',
  chromeMaterial: 'systemChromeMaterial',
  chromeMaterialLight: 'systemChromeMaterialLight',
  chromeMaterialDark: 'systemChromeMaterialDark',
}
