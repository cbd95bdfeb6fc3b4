/*
 * Holds the two directions of the bar calculator as tabs: from a weight to its plates, and from
 * plates to their weight. The user's unit is the key of both screens, so a change of unit mounts
 * them anew and drops what was typed or loaded. The way to the plate inventory is defined once and
 * offered in two places.
 */
import { useUserStore } from '#/auth/userStore'
import { useLocalize } from '#/localization/LocalizationContext'
import { toPhrase } from '#/localization/sentence'
import type { ScreenProps } from '#/navigation/params/all'
import { Header, useTheme } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { TopTabs } from '#/ui/components/tabs/TopTabs'
import { LoadBarReverseScreen } from './LoadBarReverseScreen'
import { LoadBarScreen } from './LoadBarScreen'

export default function LoadBarNavigator({ navigation }: ScreenProps<'LoadBarTab'>) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  const unit = useUserStore(({ user }) => user.weightUnit)
  // Used by the header button and, when plates run short, by the link inside the first tab.
  const editInventory = () => navigation.navigate('PlateInventory')

  useHeader({
    headerStyle: { backgroundColor: colors.BackgroundSecondary },
    headerRight: () => (
      <Header.Button
        testID="load-the-bar-edit"
        title={t('common.button.edit')}
        onPress={editInventory}
      />
    ),
  })

  // Another unit has other plates, so the bars start empty.
  return (
    <TopTabs
      tabs={[
        {
          title: t('common.button.calculate'),
          content: <LoadBarScreen key={unit} onEditInventory={editInventory} />,
        },
        {
          title: toPhrase(t('common.button.calculate'), t('common.manually')),
          testID: 'calculate-manually-button',
          content: <LoadBarReverseScreen key={unit} unit={unit} />,
        },
      ]}
    />
  )
}
