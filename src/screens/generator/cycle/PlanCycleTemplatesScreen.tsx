/*
 * Lists the saved templates, newest first, and lets the user load or delete one. A tapped
 * microcycle goes into the microcycle store before the details screen opens, while its exercises
 * are fetched in the background. A swipe asks for confirmation before the template is removed from
 * its own store.
 */
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { labelled } from '#/localization/labelled'
import type { ScreenProps } from '#/navigation/params/all'
import { confirmDestructive } from '#/services/feedback/actionSheet'
import { useMicrocycleStore } from '#/state/generator/microcycleStore'
import type { CycleTemplate } from '#/state/generator/records'
import { usePlanCycleTemplates } from '#/state/generator/templateStore'
import {
  Divider,
  EmptyListPlaceholder,
  ScreenFlatList,
  SingleSwipeableProvider,
  Spacing,
  Tag,
  Text,
  ThemedTouchable,
} from '#/ui'
import { SwipeToRemove } from '#/ui/components/swipe/SwipeToRemove'
import { orderByDescending } from '#/utils/lists'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { unitSummary, unitTitle } from './unitTexts'

/**
 * The keys double as the list of schema types that this screen shows, so a new type needs an entry
 * here to appear.
 */
const tagColors = { microcycle: 'secondary', mesocycle: 'primary' } as const

export default function PlanCycleTemplatesScreen(props: ScreenProps<'PlanCycleTemplates'>) {
  const { route, navigation } = props
  const { t } = useLocalize()
  const { templates, remove } = usePlanCycleTemplates()
  // A type without an entry would have no tag colour, so it is left out before the rows are drawn.
  const known = templates.filter(({ schemaType }) => schemaType in tagColors)

  function choose(template: CycleTemplate) {
    // A tap that lands while the screen is already giving way to another would navigate a second
    // time.
    if (!navigation.isFocused()) return
    if (template.schemaType !== 'microcycle') return navigation.goBack()
    // A template may name exercises that were merged since, or that only its author's library holds.
    const rows = template.schema.flatMap(({ exercises }) => exercises)
    // An exercise used in two units is listed twice: units with [a, b] and [a] give [a, b, a].
    const ids = rows.map(({ exerciseId }) => exerciseId)
    // Not awaited, so the details open without waiting for exercises that have to be fetched.
    void useExerciseStore.getState().batchGetOrFetchAsync(ids, true)
    // Has to come before the navigation, so that the details screen starts with these units in the
    // store.
    useMicrocycleStore.getState().load(template, route.params.loadIndicator)
    // Takes the place of the list, so going back from the details leads to the screen below and
    // not to the list.
    navigation.replace('MicrocycleDetails', route.params)
  }

  const askToDelete = (template: CycleTemplate) =>
    confirmDestructive({
      title: t('alerts.delete_template_description'),
      button: t('common.button.delete'),
      onConfirm() {
        remove(template)
        if (template.schemaType === 'microcycle') useMicrocycleStore.getState().reset()
      },
    })

  return (
    <SingleSwipeableProvider>
      <ScreenFlatList
        data={orderByDescending(known, ({ createdAt }) => createdAt)}
        ItemSeparatorComponent={() => <Divider />}
        ListEmptyComponent={<EmptyListPlaceholder />}
        renderItem={({ item }) => (
          <SwipeToRemove itemKey={item.id} onRightSwipe={() => askToDelete(item)}>
            <TemplateRow template={item} onPress={() => choose(item)} />
          </SwipeToRemove>
        )}
      />
    </SingleSwipeableProvider>
  )
}

function TemplateRow({ template, onPress }: { template: CycleTemplate; onPress(): void }) {
  const { t, moment } = useLocalize()
  // Taken apart in one statement, so that TypeScript narrows schema to a list of units where
  // schemaType is checked below.
  const { name, schema, schemaType, createdAt } = template
  return (
    <ThemedTouchable androidComponentType="gesture" onPress={onPress} style={styles.row}>
      <View style={styles.head}>
        <Tag color={tagColors[schemaType]}>
          {t(`cycles_gen.legend.${schemaType}.title`).toUpperCase()}
        </Tag>
        <Text tabular variant="footnote" color="inactive">
          {moment(createdAt).format('DD/MM/YYYY')}
        </Text>
      </View>
      <Text variant="headline" weight="600">
        {name}
      </Text>
      {schemaType === 'microcycle' &&
        schema.map((unit) => (
          <Text key={unit.unitSequence} variant="subhead">
            {labelled(unitTitle(unit))}
            <Text variant="subhead" color={unit.exercises.length > 0 ? undefined : 'inactive'}>
              {unitSummary(unit)}
            </Text>
          </Text>
        ))}
    </ThemedTouchable>
  )
}

const styles = StyleSheet.create({
  row: { gap: 4, paddingVertical: 12, paddingHorizontal: Spacing.Horizontal },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
})
