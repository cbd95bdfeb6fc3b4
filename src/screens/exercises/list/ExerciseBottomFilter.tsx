/*
 * Draws the bar with its two buttons and owns the two sheets they open. The number of active
 * filters decides everything: with none, the wide button invites a choice and the square one opens
 * the sort sheet; with one or more, the colours are reversed and the square button clears the
 * filters. Sorting can therefore be reached from this bar only while no filter is active. The
 * sheets are opened and closed through refs, which needs no state in the bar.
 */
import { memo, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useExerciseListFilters } from '#/features/exercises/listFilters'
import { useLocalize } from '#/localization/LocalizationContext'
import { Button, icons, readableWidth, Spacing, Text, useTheme } from '#/ui'
import { BottomSheet, type SheetHandle } from '#/ui/components/sheets/BottomSheet'
import { FilterChoices } from './FilterChoices'
import { useBarHeight } from './measures'
import { SortChoices } from './SortChoices'
import { useActiveFilters } from './useActiveFilters'

/** The bar under the list, with the sheets for filtering and sorting. */
export const ExerciseBottomFilter = memo(function ExerciseBottomFilter() {
  const { t } = useLocalize()
  const { colors, Mixins } = useTheme()
  const { clearFilters } = useExerciseListFilters()
  const filters = useActiveFilters()
  // The handles are null until the sheets are mounted, hence the optional calls on them.
  const filterSheet = useRef<SheetHandle>(null)
  const sortSheet = useRef<SheetHandle>(null)
  // The height includes the padding, so the bottom inset is taken out of the bar's height and the
  // row is centred in what remains above it.
  const size = { height: useBarHeight(), paddingBottom: useSafeAreaInsets().bottom }

  const count = filters.length
  const isActive = count > 0
  // With no filter this is the invitation to select, with one its own label, and with three a text
  // that counts 3.
  const title =
    count > 1
      ? t('exercise.filter.count_selected', { count })
      : (filters[0]?.label ?? t('exercise.filter.select'))
  // The text colour is switched by the same flag, as the bar's background is then the usual font
  // colour.
  const backgroundColor = isActive ? colors.Font : colors.BackgroundSecondary

  return (
    <View style={[Mixins.border.top, size, styles.bar, { backgroundColor }]}>
      <View style={[readableWidth, styles.row]}>
        <Text
          variant="subhead"
          weight="500"
          numberOfLines={2}
          style={[styles.state, isActive && { color: colors.FontReverse }]}
        >
          {t(isActive ? 'exercise.filter.active_filter' : 'exercise.filter.no_active_filter')}
        </Text>
        <Button
          testID="filter-button"
          size="medium"
          variant={isActive ? 'default' : 'outline'}
          title={title}
          rightIcon={{ name: 'chevron-down' }}
          onPress={() => filterSheet.current?.open()}
          style={styles.filter}
        />
        <Button
          size="medium"
          variant={isActive ? 'default' : 'outline'}
          aria-label={t(
            isActive ? 'exercise_filters.remove_filters' : 'exercise_filters.sorter_tab',
          )}
          leftIcon={{ ...(isActive ? icons.close : icons.settings), size: 18 }}
          onPress={isActive ? clearFilters : () => sortSheet.current?.open()}
          style={styles.square}
        />
      </View>
      <BottomSheet ref={filterSheet} hideHeader aria-label={t('exercise_filters.header')}>
        <FilterChoices onDone={() => filterSheet.current?.close()} />
      </BottomSheet>
      <BottomSheet
        ref={sortSheet}
        hideHeader
        isScrollView
        aria-label={t('exercise_filters.sorter_tab')}
      >
        <SortChoices />
      </BottomSheet>
    </View>
  )
})

const styles = StyleSheet.create({
  // The bar gives way to the first result where a phone's keyboard leaves room for only one of them.
  bar: { flexShrink: 1, overflow: 'hidden' },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.Base,
    paddingHorizontal: Spacing.Horizontal,
  },
  state: { flex: 1, minWidth: 0 },
  filter: { minHeight: 40, maxWidth: '55%', flexShrink: 1 },
  square: { minHeight: 40, minWidth: 44 },
})
