/*
 * Fills a `PressableCard` with an icon tile, a title and two muted notes, and leaves out each part
 * that wasn't given.
 */
import { View } from 'react-native'
import { Icon, type IconSpec } from '../../icons/Icon'
import { Radius } from '../../layout/radius'
import { Text } from '../../text/Text'
import { createStyleSheet, useStyles } from '../../theme/styleSheets'
import { PressableCard } from './PressableCard'

interface Props {
  /**
   * A `size` of its own wins over the default of 20; the tile around it stays 35 wide.
   */
  icon?: IconSpec
  title?: string
  description?: string
  footer?: string
  onPress?: () => void
  testID?: string
}

export function ProfileCard({ icon, title, description, footer, ...rest }: Props) {
  const styles = useStyles(themed)
  // An empty text must end as null here, since React Native doesn't take a bare string outside a
  // `Text`.
  const note = (text?: string) =>
    text ? (
      <Text color="inactive" weight="400" style={styles.note}>
        {text}
      </Text>
    ) : null
  // Title and description are also passed as label and hint; the footer is in neither.
  return (
    <PressableCard
      {...rest}
      aria-label={title}
      accessibilityHint={description}
      rootStyle={styles.card}
    >
      {icon && (
        <View style={styles.icon}>
          <Icon size={20} {...icon} />
        </View>
      )}
      {title ? <Text weight="700">{title}</Text> : null}
      {note(description)}
      {note(footer)}
    </PressableCard>
  )
}

const themed = createStyleSheet((colors) => ({
  card: { marginBottom: 10 },
  icon: {
    width: 35,
    height: 35,
    marginBottom: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.Small,
    backgroundColor: colors.Primary,
  },
  note: { marginTop: 8 },
}))
