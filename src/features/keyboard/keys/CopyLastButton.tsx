/*
 * Draws the copy key from two icons, a small chevron laid over the copy sign. ButtonBase takes a
 * single icon, so this one fills KeyGesture itself and asks useKeyColor for the colour, which dims
 * both icons together when the key is disabled.
 */
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { Icon } from '#/ui'
import { unmirrored } from './ButtonBase'
import { KeyGesture } from './KeyGesture'
import { type KeyProps, useKeyColor } from './keyStyles'

export function CopyLastButton(key: Omit<KeyProps, 'label' | 'children'>) {
  const { t } = useLocalize()
  const color = useKeyColor(key.disabled)
  return (
    <KeyGesture {...key} label={t('workout.keyboard.copy_up')}>
      <View>
        <Icon type="Feather" name="copy" size={26} color={color} style={unmirrored} />
        <Icon type="Entypo" name="chevron-small-up" size={22} color={color} style={styles.arrow} />
      </View>
    </KeyGesture>
  )
}

const styles = StyleSheet.create({
  arrow: { position: 'absolute', top: 6, left: 6 },
})
