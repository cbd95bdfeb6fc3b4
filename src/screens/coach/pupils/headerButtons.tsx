/*
 * Supplies both sides of the pupil list's header: a menu with sorting on the left, the
 * notification bell and a menu for creating or finding a pupil on the right. Neither side takes
 * props and both navigate by themselves, so the screen can render them without passing anything
 * down.
 */
import { StyleSheet, View } from 'react-native'
import { NotificationBell } from '#/features/notifications/NotificationBell'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { Header, WrappedContextMenu } from '#/ui'

export function PupilListOptions() {
  const { t } = useLocalize()
  return (
    <Header.Options
      direction="left"
      actions={[
        {
          title: t('common.button.sort'),
          systemIcon: 'arrow.up.arrow.down.circle',
          onPress: () => Navigation.navigate('SortPupils'),
        },
      ]}
    />
  )
}

export function PupilListActions() {
  const { t } = useLocalize()
  return (
    <View style={styles.row}>
      <NotificationBell />
      <WrappedContextMenu
        {...Header.menu()}
        actions={[
          {
            title: t('coach.pupils.create_new_pupil'),
            systemIcon: 'person.badge.plus',
            // In the list's place the form would stand beside the page of somebody else.
            onPress: () => Navigation.openInTab('PupilsTab', 'NewPupil'),
          },
          {
            title: t('coach.pupils.find_on_trenvo'),
            systemIcon: 'plus.magnifyingglass',
            // Plain navigation is used here, unlike for the form above, which has to open in its
            // tab.
            onPress: () => Navigation.navigate('SearchPupil'),
          },
        ]}
      >
        <Header.AddIcon />
      </WrappedContextMenu>
    </View>
  )
}

/**
 * React Native stacks children in a column by default, which would put the bell above the icon.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } })
