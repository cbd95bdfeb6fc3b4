/*
 * Draws an up and a down arrow, each of which moves a row by one place. Label, press handler and
 * whether the step is possible all come from `moveBy`, so nothing here works out the ends of the
 * list.
 */
import { StyleSheet, View } from 'react-native'
import { OpacityTouchable } from '../buttons/OpacityTouchable'
import { Icon } from '../icons/Icon'
import { useTheme } from '../theme/ThemeContext'
import { type ListPlace, moveBy } from './moveActions'

/**
 * The two buttons share it equally through `flex: 1`, which leaves 40 for each.
 */
export const MOVE_BUTTONS_WIDTH = 80

/** For whoever cannot drag the row. At the ends of the list a button rests, so that none takes its place. */
export function MoveButtons({ name, ...place }: ListPlace & { name: string }) {
  const { colors } = useTheme()
  const button = (by: -1 | 1, icon: 'arrow-up' | 'arrow-down') => {
    const { label, isPossible, onPress } = moveBy(by, name, place)
    return (
      <OpacityTouchable
        aria-label={label}
        disabled={!isPossible}
        onPress={onPress}
        style={styles.button}
      >
        <Icon name={icon} size={22} color={isPossible ? colors.Inactive : colors.Gray(4)} />
      </OpacityTouchable>
    )
  }
  return (
    <View style={styles.buttons}>
      {button(-1, 'arrow-up')}
      {button(1, 'arrow-down')}
    </View>
  )
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', width: MOVE_BUTTONS_WIDTH },
  button: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
})
