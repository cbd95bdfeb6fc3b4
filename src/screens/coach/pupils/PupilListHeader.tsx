/*
 * Draws what belongs above the list of pupils: a sideways scrolling row of status chips that act
 * as tabs, and a row that opens the archive. The chosen group is not kept here but comes in with
 * its setter as the result of useActiveGroup. Either part is left out when it has nothing to show.
 */
import { ScrollView, StyleSheet } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { HapticFeedback } from '#/services/haptics'
import { isAnyArchivedPupilsSelector, usePupilStore } from '#/state/coach/pupilStore'
import { icons, Radius, Spacing, Tag, useTheme } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import type { useActiveGroup } from './useActiveGroup'

/**
 * The props are typed by what the hook returns, so a change there shows up here when types are
 * checked.
 */
export function PupilListHeader(props: ReturnType<typeof useActiveGroup>) {
  const { groups, activeGroup, setActiveGroup } = props
  const { t } = useLocalize()
  const { colors } = useTheme()
  // Subscribed to, so the row appears with the first archived pupil and goes with the last.
  const hasArchive = usePupilStore(isAnyArchivedPupilsSelector)

  // Does not compare with the active group: a tap on the chosen chip gives the haptic tick too and
  // sets the same value again.
  function choose(status: string) {
    HapticFeedback.TriggerIos('selection')
    setActiveGroup(status)
  }

  // With "handled", a tap on a chip while the keyboard is open reaches the chip at once instead of
  // only closing the keyboard.
  return (
    <>
      {groups.length > 0 && (
        <ScrollView
          horizontal
          role="tablist"
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.chips}
        >
          {groups.map((status) => (
            <Tag.Rounded
              key={status}
              full
              size="large"
              role="tab"
              aria-selected={status === activeGroup}
              color={status === activeGroup ? 'primary' : 'gray4'}
              fontColor={status === activeGroup ? undefined : colors.Font}
              onPress={() => choose(status)}
              style={styles.chip}
            >
              {t(`enums.pupil_invitation_status_group.${status}`)}
            </Tag.Rounded>
          ))}
        </ScrollView>
      )}
      {hasArchive && (
        <Row.Button
          hideArrow
          icon={icons.archive}
          title={t('common.archived')}
          onPress={() => Navigation.navigate('ArchivedPupils')}
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  chips: { gap: 6, paddingVertical: 10, paddingHorizontal: Spacing.Horizontal },
  chip: { paddingHorizontal: 11, paddingVertical: 5, borderRadius: Radius.Full },
})
