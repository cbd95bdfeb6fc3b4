/*
 * Shows one version requirement as a card that can be swiped to ask for its removal. The swipe
 * only opens a confirmation, and the parent's onRemove runs once that is accepted, so the card
 * itself never touches the backend or the list.
 */
import dayjs from 'dayjs'
import { View } from 'react-native'
import type { VersionInfoDto } from '#/api'
import { Alert, createStyleSheet, Radius, Spacing, Text, useStyles } from '#/ui'
import { SwipeToRemove } from '#/ui/components/swipe/SwipeToRemove'
import { Fact } from '../Fact'

interface Props extends VersionInfoDto {
  onRemove(currentVersion: string): void
}

/**
 * The brackets keep the r as a plain letter, so a date in 2024 prints its year as 24r.
 */
const printDate = (time: number) => dayjs(time).format('D MMMM YY[r] hh:mm')

export function VersionInfoComponent(props: Props) {
  const { currentVersion, minAndroidAppVersion, minIosAppVersion, onRemove } = props
  const styles = useStyles(themed)

  // Names both platform minimums in the question, since removing one version drops the two
  // together. Cancel has no handler and so changes nothing.
  function askToRemove() {
    Alert.alert(
      `Remove v${currentVersion}`,
      `Are you sure do you want to remove requirement for:\nAndroid: ${minAndroidAppVersion}\niOS: ${minIosAppVersion}`,
      [
        { text: 'Remove', style: 'destructive', onPress: () => onRemove(currentVersion) },
        { text: 'Cancel', style: 'cancel' },
      ],
    )
  }

  return (
    <View testID={`version-${currentVersion}`} style={styles.frame}>
      <SwipeToRemove itemKey={currentVersion} onRightSwipe={askToRemove}>
        <View style={styles.card}>
          <Fact label="Current Version" value={currentVersion} />
          <Fact label="iOS min Version" value={minIosAppVersion} />
          <Fact label="Android min Version" value={minAndroidAppVersion} />
          <Text variant="caption1" color="inactive">
            {`Created: ${printDate(props.createdAt)}\nUpdated: ${printDate(props.updatedAt)}`}
          </Text>
        </View>
      </SwipeToRemove>
    </View>
  )
}

/**
 * The frame clips the swiped content to its rounded corners.
 */
const themed = createStyleSheet((colors) => ({
  frame: { borderRadius: Radius.Large, overflow: 'hidden' },
  card: { gap: 4, padding: Spacing.Horizontal, backgroundColor: colors.Gray(6) },
}))
