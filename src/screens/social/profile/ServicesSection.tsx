/*
 * Lists the services on a profile, with an emoji and a translated name for each, between two
 * dividers.
 */
import { StyleSheet, View } from 'react-native'
import type { PublicProfileBaseDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { trainerServiceEmojis } from '#/services/profileLists'
import { ScreenDivider, Spacing, Text } from '#/ui'

export function ServicesSection({ user }: { user: Pick<PublicProfileBaseDto, 'services'> }) {
  const { t } = useLocalize()
  // Covers both a missing list and an empty one, and takes the heading and dividers away too. A
  // new kind of service needs an emoji and a translation under its own value.
  if (!user.services?.length) return null
  return (
    <View>
      <ScreenDivider />
      <View style={styles.list}>
        <Text weight="bold" role="heading" aria-level={2}>
          {t('settings.services')}
        </Text>
        {user.services.map((service) => (
          <Text key={service} variant="subhead">
            {trainerServiceEmojis[service]} {t(`enums.trainer_services.${service}`)}
          </Text>
        ))}
      </View>
      <ScreenDivider />
    </View>
  )
}

const styles = StyleSheet.create({
  list: { gap: Spacing.Base, marginVertical: 14, marginHorizontal: Spacing.Horizontal },
})
